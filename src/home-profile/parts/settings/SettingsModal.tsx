import { useTranslate } from '@/language/useTranslate';
import { SimpleModalFullScreen } from '@/design-system/dialogs/SimpleModalFullScreen';
import { WebPage } from '@/design-system/pictures/WebPage';
import { Button } from '@/design-system/kit/Button';
import { settings } from '@/platform/settings/settings';
import { openLink } from '@/platform/web-pages/openLink';

interface SettingsModalProps {
  isOpen: boolean;
  onClose: () => void;
  currentModal: keyof typeof settings.legalPages;
}

/** A legal page of the website, with the way to open it in the browser. */
export function SettingsModal({ isOpen, onClose, currentModal }: SettingsModalProps) {
  const t = useTranslate();
  const title = t(`settingspage.${currentModal}`);
  const address = settings.legalPages[currentModal];
  return (
    <SimpleModalFullScreen isOpen={isOpen} onClose={onClose} label={title}>
      <Button ghost label={address} onPress={() => void openLink(address)} />
      <WebPage address={address} title={title} onLeave={onClose} />
    </SimpleModalFullScreen>
  );
}
