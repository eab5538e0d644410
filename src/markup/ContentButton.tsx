import { Button } from '@/design-system/kit/Button';
import { navigateWithRef } from '@/routing/navigationRef';
import type { MainStackParams } from '@/routing/routes';
import { simpleClick } from '@/server-access/reporting/clicks';
import { openLink } from '@/platform/web-pages/openLink';

/** A button within a text: the author of the text also decides what the button does. */
export interface ContentButtonProps {
  text?: string;
  actionType?: 'navTo' | 'linking';
  stack?: string;
  screen?: string;
  params?: object;
  link?: string;
  /** The name under which a press is reported. */
  simpleClick?: string;
}

const mayOpen = /^(https?|mailto|velora):/i;

function follow({ actionType, stack, screen, params, link, simpleClick: click }: ContentButtonProps) {
  if (click) simpleClick(click);
  if (actionType === 'navTo' && stack)
    // Not checked by types, because the names come from a text; the navigator ignores unknown screens.
    navigateWithRef(stack as keyof MainStackParams, { screen, params } as never);
  else if (actionType === 'linking' && link && mayOpen.test(link)) void openLink(link);
}

export const ContentButton = (button: ContentButtonProps) => (
  <Button selfCenter margin="pagePad" label={button.text} onPress={() => follow(button)} />
);
