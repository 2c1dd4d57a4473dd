import { useLayoutEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { Directed as DirectedType, LayoutDirection as Type } from './types';

export const Directed: DirectedType = ({ direction, fills, children }) => {
  const inDirection = { style: fills && styles.window, dir: direction } as ViewProps;
  return <View {...inDirection}>{children}</View>;
};

/**
 * A browser would begin a French name in an Arabic page on the left: its library of widgets gives all
 * texts one rule, which goes by their own letters. A phone keeps them to the side of its layout.
 */
function alignTexts(side: 'left' | 'right'): void {
  for (const sheet of document.styleSheets) {
    // It stands in the page; what comes from elsewhere may not be read.
    if (sheet.href) continue;
    for (const rule of sheet.cssRules) {
      if (!(rule instanceof CSSStyleRule && rule.selectorText.startsWith('.css-'))) continue;
      if (/^(start|left|right)$/.test(rule.style.textAlign)) rule.style.textAlign = side;
    }
  }
}

export const LayoutDirection: Type = ({ direction, language, children }) => {
  useLayoutEffect(() => {
    // Pop-ups are drawn beside the app's root element.
    document.documentElement.dir = direction;
    document.documentElement.lang = language;
    alignTexts(direction === 'rtl' ? 'right' : 'left');
  }, [direction, language]);
  return (
    <Directed direction={direction} fills>
      {children}
    </Directed>
  );
};

const styles = StyleSheet.create({
  // A phone's browser zooms out of a page that a screen makes wider as it slides in.
  window: { flex: 1, overflow: 'hidden' },
});
