/** The words of a text, of which those that hold what was looked for are marked. */
export function markedWords(text: string, wanted: string | null) {
  const part = wanted?.toLowerCase();
  return text
    .split(' ')
    .map((word) => ({ word, isMarked: !!part && word.toLowerCase().includes(part) }));
}
