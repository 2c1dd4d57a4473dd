/**
 * What a table says of a code that came from the servers; nothing when only they know it. The table
 * itself names every code that the app knows: the type check finds one that was forgotten.
 */
export const entryOf = <Code extends string, Entry>(
  table: Readonly<Record<Code, Entry>>,
  code: string | null | undefined,
): Entry | undefined => (table as Partial<Record<string, Entry>>)[code ?? ''];
