/** For this server's own SVG drawings alone: a foreign one can keep the decoder busy for ever. */
export async function photographDrawing(drawing: string | Buffer): Promise<Buffer> {
  const { default: sharp } = await import('sharp');
  return sharp(Buffer.from(drawing)).png().toBuffer();
}
