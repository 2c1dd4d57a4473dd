/**
 * Names the dashed border once; BorderType adds 'solid' to it.
 */
export const bordersTypes = { dashed: 'dashed' } as const;

export type BorderType = 'solid' | (typeof bordersTypes)['dashed'];
