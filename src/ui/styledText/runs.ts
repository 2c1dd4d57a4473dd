/** A piece of a text under one tag, or under none. */
export type Run = { text: string; tag?: string };

/**
 * Splits a text at its inline tags: "À <b>joindre</b>" gives "À " and a run "joindre" under "b".
 * Tags don't nest. Whatever is not a whole pair of tags stays text, as it was written.
 */
export function runsOf(text: string): Run[] {
  const runs: Run[] = [];
  const unclosed = new Set<string>();
  const opening = /<(\w+)>/g;
  let end = 0;
  for (let found = opening.exec(text); found; found = opening.exec(text)) {
    const tag = found[1] ?? '';
    const close = unclosed.has(tag) ? -1 : text.indexOf(`</${tag}>`, opening.lastIndex);
    if (close < 0) {
      unclosed.add(tag);
      continue;
    }
    if (found.index > end) runs.push({ text: text.slice(end, found.index) });
    runs.push({ text: text.slice(opening.lastIndex, close), tag });
    end = close + tag.length + 3;
    opening.lastIndex = end;
  }
  if (end < text.length) runs.push({ text: text.slice(end) });
  return runs;
}

/** What a screen reader says of such a text; the star of a required field is for the eye. */
export const spokenText = (text: string) =>
  runsOf(text)
    .map((run) => (run.tag === 'star' ? '' : run.text))
    .join('')
    .trim();

/** French puts a blank before these marks: it must not leave them alone on the next line. */
export const keepMarks = (text: string) => text.replace(/ (?=[?!:;])/g, '\u00A0');
