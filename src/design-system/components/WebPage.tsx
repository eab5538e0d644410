import { useEffect } from 'react';

import { settings } from '@/platform/settings/settings';
import { openAddress } from '@/platform/web-pages/openAddress';
import { webHost } from '@/platform/web-pages/webAddress';

export interface WebPageProps {
  address: string;
  title: string;
  /** Told the way back within the page's own history, while it has one. */
  onHistory?: (goBack: (() => void) | undefined) => void;
  /** The page opened somewhere else. */
  onLeave: () => void;
}

const ownHosts = [webHost(settings.website), webHost(settings.serverURL)];

/** Velora's own pages show in a frame that can't reach the app; other sites get a tab of their own. */
export function WebPage({ address, title, onLeave }: WebPageProps) {
  const isOwn = ownHosts.includes(webHost(address));
  useEffect(() => {
    if (isOwn) return;
    void openAddress(address);
    onLeave();
  }, [isOwn, address, onLeave]);
  if (!isOwn) return null;
  return (
    <iframe
      src={address}
      title={title}
      sandbox="allow-scripts allow-forms allow-popups"
      style={{ flex: 1, border: 0, width: '100%' }}
    />
  );
}
