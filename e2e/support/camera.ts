import type { Page } from '@playwright/test';

/** The part of a picture that the camera sees, in shares of its width and height. */
interface View {
  picture: string;
  left?: number;
  top?: number;
  width?: number;
  height?: number;
  upsideDown?: boolean;
}

type CameraWindow = Window & { cameraView?: HTMLCanvasElement };

/** Gives the page a camera that films what `holdBeforeCamera` shows it. To be called before the page opens. */
export const bringCamera = (page: Page) =>
  page.addInitScript(() => {
    // Init scripts also run in the document that the browser makes for an image.
    if (document.contentType !== 'text/html') return;
    const film = document.createElement('canvas');
    [film.width, film.height] = [1280, 960];
    const brush = film.getContext('2d')!;
    setInterval(() => {
      const { cameraView } = window as CameraWindow;
      brush.fillStyle = '#888';
      brush.fillRect(0, 0, film.width, film.height);
      if (cameraView) brush.drawImage(cameraView, 0, 0);
    }, 50);
    navigator.mediaDevices.getUserMedia = () => Promise.resolve(film.captureStream(20));
  });

/** Shows a picture to the page's camera; without one, the camera sees nothing. */
export const holdBeforeCamera = (page: Page, view?: View) =>
  page.evaluate(async (shown) => {
    const camera = window as CameraWindow;
    camera.cameraView = undefined;
    if (!shown) return;
    const { picture, left = 0, top = 0, width = 1, height = 1, upsideDown = false } = shown;
    const image = new Image();
    image.src = picture;
    await image.decode();
    const canvas = document.createElement('canvas');
    [canvas.width, canvas.height] = [1280, 960];
    const brush = canvas.getContext('2d')!;
    const part = { width: image.width * width, height: image.height * height };
    const scale = Math.min(canvas.width / part.width, canvas.height / part.height);
    brush.translate(canvas.width / 2, canvas.height / 2);
    if (upsideDown) brush.rotate(Math.PI);
    brush.drawImage(
      image,
      image.width * left,
      image.height * top,
      part.width,
      part.height,
      (-part.width * scale) / 2,
      (-part.height * scale) / 2,
      part.width * scale,
      part.height * scale,
    );
    camera.cameraView = canvas;
  }, view);
