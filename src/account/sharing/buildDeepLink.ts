import { settings } from '@/platform/settings/settings';
import { storage } from '@/platform/storage/storage';
import { sendDynamicLinkFromBuilder } from '@/server-access/serverLogs';
import { randomSuffix, slugOf } from '@/language/texts';
import { t } from '@/language/t';

import { shareLinkTypes, type ShareLinkType, type ShareType } from './shareLinkTypes';

export interface ShareRequest {
  type: ShareType;
  /** The server's id of the shared thing. */
  id?: number | null;
  name?: string | null;
  brand?: string | null;
  description?: string | null;
  /** The last part of the link's path, if it is known; otherwise it is made from the name. */
  slug?: string | null;
  imageUrl?: string | null;
  user_id: number | null;
}

/** A share link with what its preview shows and who shared it. */
export interface ShareLink {
  link: string;
  domainUriPrefix: string;
  android: { packageName: string };
  ios: { bundleId: string };
  social: { title: string; descriptionText: string; imageUrl?: string };
  analytics: { campaign: ShareType; term?: string; medium: string; source: string; content: string };
}

export async function buildDeepLink(request: ShareRequest): Promise<ShareLink> {
  const { type, user_id, id } = request;
  const shared: ShareLinkType | undefined = shareLinkTypes[type];
  if (!shared) throw new Error(`Nothing is known of sharing "${String(type)}"`);

  const isApp = type === 'shareAppLink';
  const term = isApp ? undefined : termOf(request, shared);
  const link = isApp
    ? settings.downloadPage
    : `${settings.website}/${shared.place}/${lastPart(request, term)}`;
  const campaign = { medium: 'app_referral', source: 'fromApp' };
  const sharedBy = `user_${user_id}`;

  if (shared.isRecorded) {
    void sendDynamicLinkFromBuilder({
      user_id,
      action: 'create',
      user: user_id,
      url: link,
      content: term,
      type,
      url_owner: sharedBy,
      ...campaign,
      product_id: null,
      post_id: type === 'sharePost' ? (id ?? null) : null,
      quiz_id: type === 'shareQuiz' ? (id ?? null) : null,
    });
  }
  return {
    link,
    domainUriPrefix: settings.website,
    android: { packageName: settings.packageName },
    ios: { bundleId: settings.packageName },
    social: isApp ? preview(shared, { type, user_id }) : preview(shared, request),
    analytics: { campaign: type, term, ...campaign, content: sharedBy },
  };
}

/** The name of the shared thing in the link's statistics. */
function termOf({ type, id, name, brand }: ShareRequest, { prefix }: ShareLinkType): string {
  if (id) return prefix + id;
  return type === 'shareBrand' ? prefix + (brand ?? '') : (name ?? '');
}

function lastPart({ type, slug }: ShareRequest, term = ''): string {
  if (slug) return slug;
  const made = slugOf(term, storage.getString('app.language'));
  // A random end, because several comparisons may have the same name, and are found by their slug.
  return type === 'shareComparedList' ? `${made}-${randomSuffix()}` : made;
}

/** The link's preview, in the app's current language. */
function preview({ texts, image }: ShareLinkType, { name, brand, description, imageUrl }: ShareRequest) {
  const fill = (text: string) =>
    text.replace('$name', (mark) => name ?? mark).replace('$brand', (mark) => brand ?? mark);
  const text = t(`globalModals.shareButtons.${texts}.textBuilder`);
  return {
    title: fill(t(`globalModals.shareButtons.${texts}.titleBuilder`)),
    descriptionText: brand || !description ? fill(text) : description,
    imageUrl: imageUrl ?? image,
  };
}
