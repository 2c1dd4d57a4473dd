import { screen } from '@testing-library/react';

/** Every text in a part of the page, each by itself, as they follow one another. */
export function textsOf(part: Element): string[] {
  const texts = document.createTreeWalker(part, NodeFilter.SHOW_TEXT);
  const found: string[] = [];
  while (texts.nextNode()) found.push(texts.currentNode.nodeValue ?? '');
  return found;
}

/** What stands beside a label: its value, or the lines below a status. */
function beside(label: string): string | null {
  const title = screen.queryByText(label);
  const others = [...(title?.parentElement?.children ?? [])].filter((one) => one !== title);
  const texts = others.map(({ textContent }) => textContent);
  return title && texts.filter(Boolean).join(' ');
}

/** What the page shows for the labels of the expected values; null where a label is missing. */
export const valuesLike = (expected: Record<string, string | null>) =>
  Object.fromEntries(Object.keys(expected).map((label) => [label, beside(label)]));
