const videoIn = (frame: unknown) => (frame as HTMLElement | null)?.querySelector('video');

/**
 * Asks for a higher resolution than the browser's 640 × 480, which is too low to read small print, and undoes the
 * mirroring of a computer's only camera. Returns the function that stops it.
 */
export function prepareFilm(frame: unknown, facing: 'front' | 'back'): () => void {
  const element = frame as HTMLElement;
  element.dataset.camera = facing;
  const askForMore = () => {
    const [track] = (videoIn(element)?.srcObject as MediaStream | null)?.getVideoTracks() ?? [];
    track?.applyConstraints({ width: { ideal: 1920 }, height: { ideal: 1080 } }).catch(() => undefined);
  };
  // At this event the camera's stream is attached. It doesn't bubble, so it is caught in the capture phase.
  element.addEventListener('loadedmetadata', askForMore, true);
  return () => element.removeEventListener('loadedmetadata', askForMore, true);
}

/** The current size of the video; the library reports the one with which it started. */
export function filmSize(frame: unknown): { width: number; height: number } | undefined {
  const video = videoIn(frame);
  return video ? { width: video.videoWidth, height: video.videoHeight } : undefined;
}

const films = new Set<MediaStream>();
let cameras = 0;

function endFilms(): void {
  if (cameras > 0) return;
  for (const film of films) for (const track of film.getTracks()) track.stop();
  films.clear();
}

const devices = globalThis.navigator?.mediaDevices as MediaDevices | undefined;
const beginFilm = devices?.getUserMedia.bind(devices);
if (devices && beginFilm) {
  devices.getUserMedia = async (wishes) => {
    const film = await beginFilm(wishes);
    films.add(film);
    endFilms();
    return film;
  };
}

/**
 * Returns the function that stops the camera's tracks. The library misses a stream that starts after its screen was
 * left, and the second one of a computer's only camera.
 */
export function turnOn(): () => void {
  cameras += 1;
  return () => {
    cameras -= 1;
    endFilms();
  };
}
