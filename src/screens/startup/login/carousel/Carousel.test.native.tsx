/*
 * Renders three cards without content and expects the dots to be exposed as one image named by
 * position, counted from one.
 */
import { render, screen } from '@testing-library/react-native';
import { Carousel } from './Carousel';

test('a phone’s screen reader says which card is shown, and of how many', async () => {
  const data = [{ id: 1 }, { id: 2 }, { id: 3 }];
  await render(<Carousel data={data} cardHeight={100} renderCard={() => null} />);
  expect(screen.getByRole('img', { name: '1 / 3' })).toBeOnTheScreen();
});
