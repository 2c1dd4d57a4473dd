import type { Element } from '@native-html/render';

/** By element, the attributes that it may have besides `style`. What is not listed is left out. */
const allowed: Record<string, readonly string[]> = {
  ...plain('p br hr div span section article header footer center blockquote pre code'),
  ...plain('b strong i em u s del ins small big mark sub sup h1 h2 h3 h4 h5 h6 ul li dl dt dd'),
  ...plain('table thead tbody tfoot tr caption colgroup col td th figure figcaption'),
  ol: ['start', 'type'],
  a: ['href'],
  img: ['src', 'alt', 'width', 'height'],
  // The document that the parser puts the text into.
  ...plain('html body'),
  // Never drawn either way; but left out, they would leave their text behind.
  ...plain('script style'),
};

function plain(names: string): Record<string, readonly string[]> {
  return Object.fromEntries(names.split(' ').map((name) => [name, []]));
}

export const isAllowed = (name: string) => Object.hasOwn(allowed, name);

/** Takes away what could do more than be looked at. */
export function cleanElement({ name, attribs }: Element): void {
  for (const attribute of Object.keys(attribs)) {
    if (attribute !== 'style' && !allowed[name]?.includes(attribute)) delete attribs[attribute];
  }
  // A picture comes from a server, or from the content server when it names none.
  if (/^(?!https?:)[^/?#]*:/i.test(attribs.src ?? '')) delete attribs.src;
}
