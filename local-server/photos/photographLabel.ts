import sharp from 'sharp';

/** A font of the app's packages: some machines have none at all. */
const fontfile = require.resolve('@expo-google-fonts/lato/400Regular/Lato_400Regular.ttf');

/** For tests: a label as a camera sees it, held at an angle, with a shadow on one side. */
export async function photographLabel(
  text: string,
  { print = '#222', label = '#f4efe6', tilt = 0 } = {},
): Promise<Buffer> {
  const input = await sharp({
    text: {
      text: `<span foreground="${print}">${text}</span>`,
      font: 'Lato 30',
      fontfile,
      rgba: true,
      dpi: 110,
    },
  })
    .png()
    .toBuffer({ resolveWithObject: true });
  const [width, height] = [input.info.width + 200, input.info.height + 200];
  const shadow = `<svg width="${width}" height="${height}"><defs><linearGradient id="s"><stop stop-opacity="0"/><stop offset="1" stop-opacity=".4"/></linearGradient></defs><rect width="100%" height="100%" fill="url(#s)"/></svg>`;
  const flat = await sharp({ create: { width, height, channels: 3, background: label } })
    .composite([{ input: input.data }, { input: Buffer.from(shadow) }])
    .png()
    .toBuffer();
  return sharp(flat).rotate(tilt, { background: label }).jpeg().toBuffer();
}
