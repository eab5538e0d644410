import { oneAtATime } from '../frame/oneAtATime';
import { onePlaceEach } from '../frame/onePlaceEach';
import { drawScene } from '../pictures/scenes';

const inLine = oneAtATime();

/** A queue for each sender, with room for 200 photos: a screen asks for some dozens at once. */
const takeTurn = onePlaceEach<string>(200);

/** The longest side of a photo in pixels: larger than any screen needs, and still drawn quickly. */
const mostPoints = 2400;

/** A scene as a photo file, changed as the parameters of its address ask: size, crop, blur, brightness and so on. */
export async function renderPhoto(
  scene: string,
  parameters: URLSearchParams,
  sender: string,
): Promise<Buffer> {
  const { default: sharp } = await import('sharp');
  const number = (name: string) => {
    const value = Number(parameters.get(name));
    return Number.isFinite(value) ? value : 0;
  };
  const percent = (name: string) => 1 + within(-100, number(name), 100) / 100;
  const ratio = within(1, number('dpr'), 3);
  const side = (name: string) =>
    number(name) > 0 ? Math.round(within(1, number(name) * ratio, mostPoints)) : undefined;

  // Drawn at twice its size, so that it stays sharp when it fills a screen.
  let photo = sharp(Buffer.from(drawScene(scene)!), { density: 144 });
  const [width, height] = [side('w'), side('h')];
  if (width || height)
    photo = photo.resize(width, height, { fit: parameters.get('fit') === 'crop' ? 'cover' : 'inside' });
  if (number('blur') > 0) photo = photo.blur(within(0.3, number('blur') / 4, 60));
  if (number('bri') || number('sat'))
    photo = photo.modulate({ brightness: percent('bri'), saturation: percent('sat') });
  if (number('con')) photo = photo.linear(percent('con'), 128 - 128 * percent('con'));
  if (number('sharp') > 0) photo = photo.sharpen();
  const quality = number('q') > 0 ? Math.round(within(1, number('q'), 100)) : 80;
  return takeTurn(sender, () => inLine(() => photo.jpeg({ quality }).toBuffer()));
}

const within = (least: number, value: number, most: number) => Math.min(most, Math.max(least, value));
