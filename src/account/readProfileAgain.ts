import { pickFields } from '@/product-knowledge/pickFields';
import { forSameAccount } from '@/server-access/accountScope';
import { getUserData } from '@/server-access/endpoints/account';
import { inTurn } from '@/server-access/inTurn';
import { queryClient } from '@/server-access/queryClient';

import { unsentAnswers } from './unsentAnswers';
import { userDetails } from './userDetails';

/** The fields of the profile by which the app judges products for the user. */
const judgedBy = [
  'dob',
  'skinType',
  'skinConcerns',
  'lifestyleChoices',
  'blacklisted',
  'whitelisted',
  'dimension_sensitivity',
  'dimension_elasticity',
  'dimension_acne_proneness',
  'dimension_tone',
  'dimension_texture',
] as const;

async function readAgain(id: number): Promise<null> {
  const before = userDetails.getState();
  // In the queue of writes to the profile, so that none of them is half done when the answer is taken over.
  await inTurn('profile', async () => {
    const { data } = (await forSameAccount(getUserData(id, [...judgedBy]))).data;
    const now = userDetails.getState();
    const unsent = unsentAnswers(now);
    const changed = judgedBy.filter(
      (field) =>
        !(field in unsent) &&
        now[field] === before[field] &&
        (data[field] ?? null) !== null &&
        // An equal list isn't replaced: with a new identity, every product card would be judged anew.
        JSON.stringify(data[field]) !== JSON.stringify(now[field]),
    );
    if (changed.length > 0) userDetails.setState(pickFields(data, changed) as Partial<typeof now>);
  });
  return null;
}

/** Takes over what another phone has changed in the profile. What was changed here meanwhile, or is unsent, stays. */
export async function readProfileAgain(): Promise<void> {
  const { user_details_id: id } = userDetails.getState();
  if (!id) return;
  // Browsers report twice that a window is in front again: both reports share one request.
  const query = { queryKey: ['profile', id], queryFn: () => readAgain(id), staleTime: 0, gcTime: 0 };
  await queryClient.fetchQuery(query).catch(() => undefined);
}
