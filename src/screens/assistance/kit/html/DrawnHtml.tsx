/*
 * Draws a string of HTML as native views. On the way in, elements off the list in `isAllowed` are
 * ignored, `cleanElement` strips the attributes of the rest, and text passes through `keepMarks`.
 * Tables get element models of their own that lay them out with flexbox. The settings are
 * constants of the module, so they stay the same objects from one render to the next and only the
 * HTML, the width and the ignored styles vary.
 */
import {
  defaultSystemFonts,
  HTMLContentModel,
  HTMLElementModel,
  type MixedStyleDeclaration,
  type MixedStyleRecord,
  RenderHTML,
  type RenderHTMLProps,
} from '@native-html/render';
import { AppConfig } from '../../../../core/settings/AppConfig';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { openUrl } from '../../../../platform/links';
import type { Link } from '../../../../platform/links/types';
import { keepMarks } from '../../../../ui/styledText/runs';
import type { HtmlTextProps } from './HtmlTextProps';
import { cleanElement, isAllowed } from './safeHtml';

/** Part of a table: all share the room of what they stand in. */
const box = (tagName: string, mixedUAStyles: MixedStyleDeclaration) => [
  tagName,
  HTMLElementModel.fromCustomModel({
    tagName,
    contentModel: HTMLContentModel.block,
    mixedUAStyles,
  }),
];

const line = 0.5;
/** Each draws the lines on two of its sides: neighbours share one. */
const table: MixedStyleDeclaration = {
  borderTopWidth: line,
  borderLeftWidth: line,
  borderColor: color.silver,
};
const framed: MixedStyleDeclaration = {
  borderBottomWidth: line,
  borderRightWidth: line,
  borderColor: color.silver,
};
const row: MixedStyleDeclaration = { flexDirection: 'row', flexGrow: 1, flexShrink: 1 };
/** As wide as its neighbours, whatever they hold. */
const cell: MixedStyleDeclaration = {
  ...framed,
  flexGrow: 1,
  flexShrink: 1,
  flexBasis: 0,
  padding: 2,
};

/**
 * Pairs of tag name and model, turned into the record that the library takes. `tbody` is a plain
 * block, so its rows stack, while `tr` sets its cells side by side. Cells start from a basis of 0
 * and grow alike: three in a row get about a third of the width each, unless the HTML styles them
 * otherwise.
 */
const models = Object.fromEntries([
  box('table', table),
  box('caption', framed),
  ...['col', 'tbody'].map((name) => box(name, {})),
  ...['colgroup', 'thead', 'tfoot', 'tr'].map((name) => box(name, row)),
  box('td', cell),
  box('th', { ...cell, alignItems: 'center' }),
]);

const bold = { ...font.bold };
const tagsStyles: MixedStyleRecord = {
  ...Object.fromEntries(
    ['b', 'strong', 'th', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6'].map((name) => [name, bold]),
  ),
  a: { color: color.blueSky, textDecorationColor: color.blueSky },
};
const baseStyle: MixedStyleDeclaration = {
  ...text.paragraph,
};
/**
 * The library uses only the font families it is told of, so each face in `font` has to be listed
 * for the styles above to take effect.
 */
const fonts = [
  ...defaultSystemFonts,
  'Barlow',
  ...Object.values(font).map((face) => face.fontFamily),
];

/**
 * The scheme stays in the address and its case doesn't matter: "MAILTO:x" gives { mail: 'MAILTO:x'
 * }. Whatever is neither mail nor phone counts as a page.
 */
function linkOf(address: string): Link {
  if (/^mailto:/i.test(address)) return { mail: address };
  if (/^tel:/i.test(address)) return { phone: address };
  return { page: address };
}

/** Keeps the marks of a list off its texts. */
const markerBoxStyle = { paddingEnd: scale(6) };

const renderersProps = {
  a: { onPress: (_: unknown, address: string) => void openUrl(linkOf(address)) },
  img: { enableExperimentalPercentWidth: true },
  ul: { markerBoxStyle },
  ol: { markerBoxStyle },
};

// Outside the widget: a new one would make the library set up its reader of HTML again.
const ignoreDomNode: RenderHTMLProps['ignoreDomNode'] = (node) =>
  'name' in node && !isAllowed(String(node.name));

const domVisitors: RenderHTMLProps['domVisitors'] = {
  onElement: cleanElement,
  // A visitor changes the node in place; what it returns is not used.
  onText: (text) => {
    text.data = keepMarks(text.data);
  },
};

/**
 * `baseUrl` completes relative addresses, so a picture given by its path alone is fetched from the
 * content server.
 */
export const DrawnHtml = ({ html, width, ignoredStyles }: HtmlTextProps) => (
  <RenderHTML
    source={{ html, baseUrl: AppConfig.strapiUrl }}
    contentWidth={width}
    customHTMLElementModels={models}
    ignoreDomNode={ignoreDomNode}
    domVisitors={domVisitors}
    ignoredStyles={ignoredStyles}
    baseStyle={baseStyle}
    tagsStyles={tagsStyles}
    systemFonts={fonts}
    renderersProps={renderersProps}
    enableExperimentalMarginCollapsing
  />
);
