/** The ids of Matroska's elements, by their official names. */
const ids = {
  header: '1a45dfa3',
  version: '4286',
  readVersion: '42f7',
  maxIdLength: '42f2',
  maxSizeLength: '42f3',
  docType: '4282',
  docTypeVersion: '4287',
  docTypeReadVersion: '4285',
  segment: '18538067',
  info: '1549a966',
  timestampScale: '2ad7b1',
  duration: '4489',
  muxingApp: '4d80',
  writingApp: '5741',
  tracks: '1654ae6b',
  trackEntry: 'ae',
  trackNumber: 'd7',
  trackUid: '73c5',
  trackType: '83',
  codecId: '86',
  video: 'e0',
  pixelWidth: 'b0',
  pixelHeight: 'ba',
  cluster: '1f43b675',
  timestamp: 'e7',
  simpleBlock: 'a3',
};
type Name = keyof typeof ids;

const nanosecondsInMillisecond = 1_000_000;
const videoTrack = 1;

/** An element of a Matroska file: its id, its length in eight bytes, and what it holds. */
function element(name: Name, ...content: Buffer[]): Buffer {
  const body = Buffer.concat(content);
  const size = Buffer.alloc(8);
  size.writeBigUInt64BE(BigInt(body.length) | (1n << 56n));
  return Buffer.concat([Buffer.from(ids[name], 'hex'), size, body]);
}

function whole(name: Name, value: number): Buffer {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return element(name, bytes);
}

function float(name: Name, value: number): Buffer {
  const bytes = Buffer.alloc(8);
  bytes.writeDoubleBE(value);
  return element(name, bytes);
}

const text = (name: Name, value: string) => element(name, Buffer.from(value));

export interface Film {
  width: number;
  height: number;
  framesPerSecond: number;
  /** Whole VP8 pictures, as they stand in lossy WebP files. */
  frames: readonly Buffer[];
}

/** A video that browsers play. Every frame is a key frame, so that one can jump anywhere. */
export function writeWebm({ width, height, framesPerSecond, frames }: Film): Buffer {
  const milliseconds = (frame: number) => Math.round((frame * 1000) / framesPerSecond);
  const header = element(
    'header',
    whole('version', 1),
    whole('readVersion', 1),
    whole('maxIdLength', 4),
    whole('maxSizeLength', 8),
    text('docType', 'webm'),
    whole('docTypeVersion', 2),
    whole('docTypeReadVersion', 2),
  );
  const information = element(
    'info',
    whole('timestampScale', nanosecondsInMillisecond),
    float('duration', milliseconds(frames.length)),
    text('muxingApp', 'Velora'),
    text('writingApp', 'Velora'),
  );
  const track = element(
    'tracks',
    element(
      'trackEntry',
      whole('trackNumber', 1),
      whole('trackUid', 1),
      whole('trackType', videoTrack),
      text('codecId', 'V_VP8'),
      element('video', whole('pixelWidth', width), whole('pixelHeight', height)),
    ),
  );
  const blocks = frames.map((frame, at) => {
    // The head of a block: track 1, its time in two bytes, and the flag of a key frame.
    const head = Buffer.from([0x81, 0, 0, 0x80]);
    head.writeInt16BE(milliseconds(at), 1);
    return element('simpleBlock', head, frame);
  });
  const cluster = element('cluster', whole('timestamp', 0), ...blocks);
  return Buffer.concat([header, element('segment', information, track, cluster)]);
}

/** The VP8 picture inside a lossy WebP file without transparency. */
export function frameOfWebp(file: Buffer): Buffer {
  const start = file.indexOf('VP8 ');
  if (start < 0) throw new Error("The picture isn't a lossy WebP file");
  return file.subarray(start + 8, start + 8 + file.readUInt32LE(start + 4));
}
