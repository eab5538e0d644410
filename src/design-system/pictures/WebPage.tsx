import { useEffect, useEffectEvent, useRef } from 'react';

import { settings } from '@/platform/settings/settings';
import { openAddress } from '@/platform/web-pages/openAddress';
import { webHost } from '@/platform/web-pages/webAddress';

export interface WebPageProps {
  address: string;
  title: string;
  /** Called with a function that goes back in the web page's own history; undefined while there is no way back. */
  onHistory?: (goBack: (() => void) | undefined) => void;
  /** Called when the page was opened outside the app. */
  onLeave: () => void;
  /** Called with the web page's messages, which are untrusted input. */
  onMessage?: (message: string) => void;
  /**
   * Script for the web page, on phones alone: a browser lets nobody in, so there the page sends messages by itself.
   */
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
