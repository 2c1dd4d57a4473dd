/*
 * Shows a bold section title, marked as a heading for screen readers.
 */
import type { Ref } from 'react';
import { type HostInstance, StyleSheet, Text } from 'react-native';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';

/**
 * `ref` is passed on to the text element itself, for callers that need to reach it; `tint`
 * replaces the default colour.
 */
type Props = { ref?: Ref<HostInstance>; tint?: string; children: string };

/** Over a part of a page about a doctor or an appointment. */
export const SectionTitle = ({ ref, tint = color.mineShaft, children }: Props) => (
  <Text ref={ref} role="heading" style={[styles.title, { color: tint }]}>
    {children}
  </Text>
);

const styles = StyleSheet.create({ title: { ...font.bold, fontSize: scale(16) } });
