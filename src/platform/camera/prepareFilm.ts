const videoIn = (frame: unknown) => (frame as HTMLElement | null)?.querySelector('video');

/**
 * Browsers film in 640 × 480 unless asked for more, which is too little to read small print. They also turn the
 * picture of a computer's only camera round like a mirror, with all words in it: for the back of a phone the page's
 * style sheet forbids that. Gives the way to stop.
 */
export function prepareFilm(frame: unknown, facing: 'front' | 'back'): () => void {
  const element = frame as HTMLElement;
  element.dataset.camera = facing;
  const askForMore = () => {
    const [track] = (videoIn(element)?.srcObject as MediaStream | null)?.getVideoTracks() ?? [];
    track?.applyConstraints({ width: { ideal: 1920 }, height: { ideal: 1080 } }).catch(() => undefined);
  };
  // There is no film before this event, which is heard on its way down alone.
  element.addEventListener('loadedmetadata', askForMore, true);
  return () => element.removeEventListener('loadedmetadata', askForMore, true);
}

/** The size of a picture taken now. The library tells the one in which the film began. */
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
 * Gives the way to turn the camera off, and its light with it. The library forgets a film that begins after its screen
 * was left, and the second one of a computer's only camera.
 */
export function turnOn(): () => void {
  cameras += 1;
  return () => {
    cameras -= 1;
    endFilms();
  };
}
