/*
 * Checks that a bottom sheet ignores presses while it is leaving and works when it is opened
 * again. The moving part is replaced by a stub, whose callbacks the test calls by hand to play the
 * member's gestures.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactNode } from 'react';
import { Text } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { LayerHost } from '../layer/LayerHost';
import { BottomSheet, type BottomSheetHandle } from './BottomSheet';

type Props = { onLeave: () => void; onClosed: () => void; children: ReactNode };

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables if their names
 * start with "mock".
 */
const mockSheet: { props?: Props } = {};

// Its gestures need a browser.
jest.mock('./MovingSheet', () => ({
  MovingSheet(props: Props) {
    // Keeps the latest props, so that the test calls the callbacks of the current render.
    mockSheet.props = props;
    return props.children;
  },
}));

test('a sheet that the member sends away takes no press, and can be asked for again', async () => {
  const ref = createRef<BottomSheetHandle>();
  const [onPress, onClose] = [jest.fn(), jest.fn()];
  await render(
    <LayerHost>
      <BottomSheet ref={ref} height={100} onClose={onClose}>
        <Touchable onPress={onPress}>
          <Text>Prendre une photo</Text>
        </Touchable>
      </BottomSheet>
    </LayerHost>,
  );
  const open = () => act(() => ref.current?.open());
  const leave = () => act(() => mockSheet.props?.onLeave());
  // Hidden elements are included, so the press is also tried on content that assistive technology
  // no longer sees.
  const press = async () =>
    fireEvent.press(await screen.findByText('Prendre une photo', { includeHiddenElements: true }));

  await open();
  await screen.findByText('Prendre une photo');
  // No `onClosed` follows yet: the content is still there, but its press must not count.
  await leave();
  await press();
  expect(onPress).not.toHaveBeenCalled();

  // Asked for again before it has closed, the sheet takes presses after `onClosed`, and `onClose`
  // is not called.
  await open();
  await leave();
  await act(() => mockSheet.props?.onClosed());
  await press();
  expect([onPress.mock.calls.length, onClose.mock.calls.length]).toEqual([1, 0]);
});
