// Makes the sound of notifications, a doorbell's two tones: node src/assets/app/ring.mts
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

const rate = 22_050;
const seconds = 1.4;

/** Hertz, and the second that each tone is struck at. */
const tones = [
  { pitch: 659.26, at: 0 },
  { pitch: 523.25, at: 0.45 },
];

function heightAt(second: number): number {
  const heights = tones.map(({ pitch, at }) => {
    const age = second - at;
    if (age < 0) return 0;
    const turn = 2 * Math.PI * pitch * age;
    // Rises over 5 milliseconds, since a sudden start would click, then dies away to about 2%
    // after a second.
    const struck = Math.min(age / 0.005, 1) * Math.exp(-4 * age);
    return struck * (Math.sin(turn) + 0.3 * Math.sin(2 * turn) + 0.1 * Math.sin(3 * turn));
  });
  const fading = Math.min((seconds - second) / 0.1, 1);
  // When the second tone starts, the first is down to about 0.17, so the sum stays below 0.4 × 1.4
  // × 1.17, or 0.66. Beyond 1, `writeInt16LE` would throw.
  return 0.4 * fading * heights.reduce((sum, height) => sum + height, 0);
}

const size = 2 * Math.floor(rate * seconds);
const file = Buffer.alloc(44 + size);
file.write('RIFF');
// Counts what follows this field: the 44 bytes of header less the first 8, and the samples.
file.writeUInt32LE(36 + size, 4);
file.write('WAVEfmt ', 8);
file.writeUInt32LE(16, 16);
// Uncompressed, one channel of 16 bits.
file.writeUInt16LE(1, 20);
file.writeUInt16LE(1, 22);
file.writeUInt32LE(rate, 24);
file.writeUInt32LE(2 * rate, 28);
file.writeUInt16LE(2, 32);
file.writeUInt16LE(16, 34);
file.write('data', 36);
file.writeUInt32LE(size, 40);
// `place` counts bytes, two to a sample: 44,100 is second 1.
for (let place = 0; place < size; place += 2) {
  file.writeInt16LE(Math.round(32_767 * heightAt(place / 2 / rate)), 44 + place);
}
writeFileSync(join(import.meta.dirname, 'doorbell.wav'), file);
