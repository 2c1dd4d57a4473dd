/*
 * Covers a control as soon as it is pressed but leaves it mounted, then presses it again and
 * expects a single answer, for a click and for the Enter key.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { Covered } from './Covered';

type Props = { role: 'button' | 'radio'; onAnswer: () => void };

/** Still there on its way out, as sheets and pop-ups are. */
function Question({ role, onAnswer }: Props) {
  const [isAnswered, setAnswered] = useState(false);
  const answer = () => {
    setAnswered(true);
    onAnswer();
  };
  return (
    <Covered isCovered={isAnswered}>
      <Touchable onPress={answer} accessibilityRole={role}>
        <Text>Confirmer</Text>
      </Touchable>
    </Covered>
  );
}

function pressEnter(target: HTMLElement) {
  target.focus();
  // Both halves of the key press are sent, so it doesn't matter which one the control answers to.
  fireEvent.keyDown(target, { key: 'Enter' });
  fireEvent.keyUp(target, { key: 'Enter' });
}

test.each([
  ['button', 'click', (target: HTMLElement) => fireEvent.click(target)],
  ['radio', 'key', pressEnter],
] as const)('a %s on its way out takes no second %s', (role, _, press) => {
  const onAnswer = jest.fn();
  render(<Question role={role} onAnswer={onAnswer} />);
  const target = screen.getByText('Confirmer').parentElement!;
  press(target);
  // `fireEvent` has rendered the new state by now, so this press meets a covered control.
  press(target);
  expect(onAnswer).toHaveBeenCalledTimes(1);
});
