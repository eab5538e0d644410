/**
 * Browsers film in 640 × 480 unless asked for more, which is too little to read small print, and turn the picture of
 * a computer's only camera round like a mirror, with all words in it.
 */
export function prepareFilm(frame: unknown, facing: 'front' | 'back'): void {
  const video = (frame as HTMLElement | null)?.querySelector('video');
  const [track] = (video?.srcObject as MediaStream | null)?.getVideoTracks() ?? [];
  track?.applyConstraints({ width: { ideal: 1920 }, height: { ideal: 1080 } }).catch(() => undefined);
  if (facing === 'back') video?.style.setProperty('transform', 'none', 'important');
}
