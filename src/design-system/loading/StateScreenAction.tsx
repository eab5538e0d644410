import type { PictureName } from '@/assets/pictures/pictures';

import { StateScreen, type StateScreenProps } from './StateScreen';

interface StateScreenActionProps extends Pick<
  StateScreenProps,
  'title' | 'subtitle' | 'buttonLabel' | 'onPress'
> {
  asset?: PictureName;
}

/** `StateScreen`, with its picture under the name that older screens know. */
export const StateScreenAction = ({ asset, ...state }: StateScreenActionProps) => (
  <StateScreen picture={asset} {...state} />
);
