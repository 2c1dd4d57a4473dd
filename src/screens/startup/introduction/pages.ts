import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { ApprovalDrawing } from '../../../assets/introduction/ApprovalDrawing';
import { DocumentsDrawing } from '../../../assets/introduction/DocumentsDrawing';
import { RepaymentsDrawing } from '../../../assets/introduction/RepaymentsDrawing';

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

/**
 * The page that shows as the current one, once so many have been scrolled: the next takes over
 * shortly before it has settled.
 */
export const pageAt = (scrolled: number) => Math.floor(scrolled * 1.1);
