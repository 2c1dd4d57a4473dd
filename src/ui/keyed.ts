type Id = string | number | null | undefined;

/**
 * The entries of a server's list, each with a key for its row. Servers may send an id twice, or none,
 * and rows that share a key stay behind when the list changes.
 */
export function keyed<Entry>(
  entries: readonly Entry[],
  idOf: (entry: Entry) => Id,
): [key: string, entry: Entry][] {
  const seen = new Map<string, number>();
  return entries.map((entry) => {
    const id = String(idOf(entry));
    const twins = seen.get(id) ?? 0;
    seen.set(id, twins + 1);
    return [`${id} ${twins}`, entry];
  });
}
