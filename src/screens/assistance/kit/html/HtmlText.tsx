import { persist } from '../../../../ui/layer/persist';
import { useLater } from '../../../../ui/layer/useLater';
import type { HtmlTextProps } from './HtmlTextProps';

/**
 * The library that reads HTML is large: it is loaded when a first text shows, or before by a screen
 * that is about to show one.
 */
export const loadHtml = () => persist(async () => (await import('./DrawnHtml')).DrawnHtml);

/** A text with headings, lists, tables, pictures and links. */
export function HtmlText(props: HtmlTextProps) {
  const DrawnHtml = useLater(loadHtml);
  return DrawnHtml && <DrawnHtml {...props} />;
}
