/** Labels for the parts of a widget: its own label with a suffix, none when it has none. */
export const partLabels = (accessibilityLabel?: string) => (suffix: string) =>
  accessibilityLabel && accessibilityLabel + suffix;
