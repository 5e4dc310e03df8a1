import { eraseVideoNotes } from './eraseVideoNotes';

const PLACE = '+31.6295-007.9811/';

/** With `size`, the length that the box says it has. */
function box(type: string, content: string | Buffer[] = '', size?: number): Buffer {
  const body = typeof content === 'string' ? Buffer.from(content) : Buffer.concat(content);
  const head = Buffer.alloc(8);
  head.writeUInt32BE(size ?? body.length + 8);
  head.write(type, 4, 'latin1');
  return Buffer.concat([head, body]);
}

function longBox(type: string, content: Buffer): Buffer {
  const size = Buffer.alloc(8);
  size.writeBigUInt64BE(BigInt(content.length + 16));
  return box(type, [size, content], 1);
}

const pictures = box('mdat', 'moov udta meta');
const android = box('udta', [box('©xyz', PLACE), box('loci', PLACE)]);
const iphone = box('meta', [
  box('keys', 'com.apple.quicktime.location.ISO6709'),
  box('ilst', [box('data', PLACE)]),
]);
const track = box('trak', [box('tkhd', 'turned'), box('udta', PLACE)]);
const film = [box('mvhd', 'ten seconds'), track, iphone, android];

it.each<[string, Buffer[]]>([
  ['at the start', [box('ftyp'), box('moov', film), pictures]],
  ['at the end', [box('ftyp'), pictures, box('moov', film)]],
  ['up to the end', [pictures, box('moov', film, 0)]],
  ['behind long lengths', [longBox('mdat', pictures), longBox('moov', Buffer.concat(film))]],
  ['cut off', [pictures, box('moov', film, 5_000)]],
])('erases the place, and only notes: %s', (_, boxes) => {
  const before = Buffer.concat(boxes);
  // A part of a larger memory, as files often are.
  const video = Buffer.concat([Buffer.from('...'), before]).subarray(3);
  eraseVideoNotes(video);
  expect(video).toHaveLength(before.length);
  expect(video.includes(PLACE)).toBe(false);
  for (const kept of [pictures, box('mvhd', 'ten seconds'), box('tkhd', 'turned')]) {
    expect(video.indexOf(kept)).toBe(before.indexOf(kept));
  }
});

it.each([
  ['nothing', Buffer.alloc(0)],
  ['a box shorter than its head', box('moov', film, 3)],
  ['half a long length', box('moov', 'abc', 1)],
  ['no film', Buffer.from('GIF89a, or whatever else')],
])('leaves %s alone', (_, file) => {
  const before = Buffer.from(file);
  eraseVideoNotes(file);
  expect(file).toEqual(before);
});
