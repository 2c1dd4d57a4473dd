import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { ApprovalDrawing } from '../../assets/introduction/ApprovalDrawing';
import { DocumentsDrawing } from '../../assets/introduction/DocumentsDrawing';
import { RepaymentsDrawing } from '../../assets/introduction/RepaymentsDrawing';

type IntroSlider = {
  name: `introduction_slider_${1 | 2 | 3}`;
  Picture: ComponentType<SvgProps>;
  /** Height of the picture, in widths of the window. */
  height: number;
};

export const pages: IntroSlider[] = [
  { name: 'introduction_slider_1', Picture: RepaymentsDrawing, height: 1 },
  { name: 'introduction_slider_2', Picture: ApprovalDrawing, height: 1 },
  { name: 'introduction_slider_3', Picture: DocumentsDrawing, height: 0.9 },
];

type Scrolled = {
  contentOffset: { x: number };
  contentSize: { width: number };
  layoutMeasurement: { width: number };
};

/**
 * The page that a pager shows as its current one: the next takes over shortly before it has
 * settled. In Arabic the first page is at the right, and each system counts in its own way there:
 * browsers from 0 down, iPhones from the first page, Android from the left edge.
 */
export function pageAt(
  { contentOffset: { x }, contentSize, layoutMeasurement }: Scrolled,
  countsFromLastPage = false,
): number {
  const width = layoutMeasurement.width;
  const distance = countsFromLastPage ? contentSize.width - width - x : Math.abs(x);
  return Math.floor((distance / width) * 1.1);
}
