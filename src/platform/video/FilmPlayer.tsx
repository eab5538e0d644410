export interface FilmPlayerProps {
  /** The address of the video's own file. */
  address: string;
  /** What the video shows, for those who can't see it. */
  title: string;
  /** Called when the video can't be played. */
  onFailure: () => void;
}

/** Plays a video from its start, with the device's own controls. */
export const FilmPlayer = ({ address, title, onFailure }: FilmPlayerProps) => (
  // oxlint-disable-next-line jsx-a11y/media-has-caption -- the host of the lessons has none
  <video
    src={address}
    aria-label={title}
    autoPlay
    controls
    playsInline
    onError={onFailure}
    style={{ display: 'block', width: '100%', height: '100%', background: '#000' }}
  />
);
