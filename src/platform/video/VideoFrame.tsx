export interface VideoFrameProps {
  /** The address of the player's page. */
  address: string;
  title: string;
}

/** A video player that doesn't start by itself. */
export function VideoFrame({ address, title }: VideoFrameProps) {
  return (
    // oxlint-disable-next-line react/iframe-missing-sandbox -- the player's site needs its own storage
    <iframe
      src={address}
      title={title}
      allow="fullscreen; encrypted-media"
      style={{ border: 0, width: '100%', height: '100%' }}
    />
  );
}
