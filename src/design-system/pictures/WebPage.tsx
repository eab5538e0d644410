import { useEffect, useEffectEvent, useRef } from 'react';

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
  /** What the page says to the app, as a stranger would. */
  onMessage?: (message: string) => void;
  /** Runs in the page once it is there. A browser lets nobody in: there the page has to speak by itself. */
  script?: string;
}

const ownHosts = [webHost(settings.website), webHost(settings.serverURL)];

/** Whether the page can stand within the app. */
export const canEmbed = (address: string): boolean => ownHosts.includes(webHost(address));

/** Velora's own pages show in a sandboxed frame; other sites open in a new tab. */
export function WebPage({ address, title, onLeave, onMessage }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const isOwn = canEmbed(address);
  useEffect(() => {
    if (isOwn) return;
    void openAddress(address);
    onLeave();
  }, [isOwn, address, onLeave]);

  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    // A sandboxed frame has the origin "null", so messages are checked by their source.
    if (source === frame.current?.contentWindow && typeof data === 'string') onMessage?.(data);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  if (!isOwn) return null;
  return (
    <iframe
      ref={frame}
      src={address}
      title={title}
      sandbox="allow-scripts allow-forms allow-popups"
      style={{ flex: 1, border: 0, width: '100%' }}
    />
  );
}
