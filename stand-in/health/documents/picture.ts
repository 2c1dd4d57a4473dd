import { crc32, deflateSync } from 'node:zlib';

const width = 300;
const height = 420;

/** A sheet of paper with lines of writing, as a photo would show it. */
function shadeAt(x: number, y: number): number {
  const isOnPaper = x > 20 && x < width - 20 && y > 20 && y < height - 20;
  if (!isOnPaper) return 150;
  const line = Math.floor((y - 50) / 24);
  const isWriting = y > 50 && y < height - 60 && (y - 50) % 24 < 8;
  return isWriting && x > 45 && x < width - 50 - ((line * 37) % 90) ? 90 : 250;
}

function chunk(type: string, content: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type), content]);
  const frame = Buffer.alloc(body.length + 8);
  frame.writeUInt32BE(content.length, 0);
  body.copy(frame, 4);
  frame.writeUInt32BE(crc32(body), body.length + 4);
  return frame;
}

/** A picture file, as PNG: what members photograph. */
export function picture(): Uint8Array<ArrayBuffer> {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header[8] = 8;
  // Each row begins with its filter: none.
  const rows = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) rows[y * (width + 1) + x + 1] = shadeAt(x, y);
  }
  return Uint8Array.from(
    Buffer.concat([
      Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
      chunk('IHDR', header),
      chunk('IDAT', deflateSync(rows)),
      chunk('IEND', Buffer.alloc(0)),
    ]),
  );
}
