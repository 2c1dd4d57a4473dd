/**
 * A person, head and shoulders. The shapes lie back to front on a grid that is 100 high, with the
 * middle of the face at x = 0, so that all avatars can share features.
 */
export type AvatarDrawing = {
  /** Width and height of the view box. */
  size: readonly [width: number, height: number];
  shapes: readonly (readonly [fill: string, path: string])[];
};
