/** Pixels. A document is still easy to read, and quick to send. */
export const largestPhoto = { maxWidth: 1080, maxHeight: 1400 };
