import { StackActions } from '@react-navigation/native';

import type { MainStackParams } from './routes';

interface Navigation {
  getParent(): { dispatch(action: ReturnType<typeof StackActions.push>): void } | undefined;
  goBack(): void;
}

/** Closes a screen and opens one of another area in its place. */
export function leaveFor<Area extends keyof MainStackParams>(
  navigation: Navigation,
  area: Area,
  params: MainStackParams[Area],
): void {
  const areas = navigation.getParent();
  navigation.goBack();
  areas?.dispatch(StackActions.push(area, params));
}
