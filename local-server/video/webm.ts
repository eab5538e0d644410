/** An element of a Matroska file: its id, its length in eight bytes, and what it holds. */
function element(id: string, ...content: Buffer[]): Buffer {
  const body = Buffer.concat(content);
  const size = Buffer.alloc(8);
  size.writeBigUInt64BE(BigInt(body.length) | (1n << 56n));
  return Buffer.concat([Buffer.from(id, 'hex'), size, body]);
}

function whole(id: string, value: number): Buffer {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return element(id, bytes);
}

function float(id: string, value: number): Buffer {
  const bytes = Buffer.alloc(8);
  bytes.writeDoubleBE(value);
  return element(id, bytes);
}

const text = (id: string, value: string) => element(id, Buffer.from(value));

export interface Film {
  width: number;
  height: number;
  framesPerSecond: number;
  /** Each a whole VP8 picture, as it stands in a lossy WebP file. */
  frames: readonly Buffer[];
}

/** A video that browsers play. Every frame is a key frame, so that one can jump anywhere. */
export function writeWebm({ width, height, framesPerSecond, frames }: Film): Buffer {
  const milliseconds = (frame: number) => Math.round((frame * 1000) / framesPerSecond);
  const header = element(
    '1a45dfa3',
    whole('4286', 1), // version of the container
    whole('42f7', 1), // oldest reader
    whole('42f2', 4), // longest id
    whole('42f3', 8), // longest size
    text('4282', 'webm'),
    whole('4287', 2), // version of WebM
    whole('4285', 2), // oldest reader of it
  );
  const information = element(
    '1549a966',
    whole('2ad7b1', 1_000_000), // times count milliseconds
    float('4489', milliseconds(frames.length)),
    text('4d80', 'Velora'),
    text('5741', 'Velora'),
  );
  const track = element(
    '1654ae6b',
    element(
      'ae',
      whole('d7', 1), // number
      whole('73c5', 1), // unique id
      whole('83', 1), // it is a video
      text('86', 'V_VP8'),
      element('e0', whole('b0', width), whole('ba', height)),
    ),
  );
  const blocks = frames.map((frame, at) => {
    const head = Buffer.from([0x81, 0, 0, 0x80]); // track 1, a time, a key frame
    head.writeInt16BE(milliseconds(at), 1);
    return element('a3', head, frame);
  });
  const cluster = element('1f43b675', whole('e7', 0), ...blocks);
  return Buffer.concat([header, element('18538067', information, track, cluster)]);
}

/** The VP8 picture inside a lossy WebP file without transparency. */
export function frameOfWebp(file: Buffer): Buffer {
  const start = file.indexOf('VP8 ');
  if (start < 0) throw new Error("The picture isn't a lossy WebP file");
  return file.subarray(start + 8, start + 8 + file.readUInt32LE(start + 4));
}
