type Size = { width: number; height: number };

const largest: Size = { width: 1080, height: 1400 };

/** The size at which a photo is still easy to read, in its own proportions; null when it has it. */
export function smallerSize({ width, height }: Size): Size | null {
  const scale = Math.min(largest.width / width, largest.height / height);
  if (scale >= 1) return null;
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}
