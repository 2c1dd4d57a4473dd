/*
 * Checks StepIcon by the widths of its rendered bars.
 */
import { render } from '@testing-library/react';
import { StepIcon } from './StepIcon';

// Widths stand in painting order: ground, tip, bar. Two of four must match the entry for one half.
test.each([
  [1, 3, [190, 83, 73]],
  [2, 4, [190, 110, 100]],
  [2, 3, [190, 151, 133]],
  [3, 3, [198]],
  [1, 4, []],
  [0, 3, []],
])('step %p of %p draws bars of %p', (step, total, widths) => {
  const { container } = render(<StepIcon step={step} total={total} />);
  const bars = Array.from(container.querySelectorAll('rect'));
  expect(bars.map((bar) => Number(bar.getAttribute('width')))).toEqual(widths);
});
