import type { CSSPropertyNameList } from '@native-html/render';

export type HtmlTextProps = {
  /** From the content server: whatever it holds, nothing in it runs. */
  html: string;
  /** Of the room that it has; a picture is never wider. */
  width: number;
  /** Names of styles that the HTML sets in vain, such as "fontFamily". */
  ignoredStyles?: CSSPropertyNameList;
};
