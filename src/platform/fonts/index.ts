/** A phone has the faces from its installation on (see `app.config.ts`). */
export function provideFonts(): void {}
