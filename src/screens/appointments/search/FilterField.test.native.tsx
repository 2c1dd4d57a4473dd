/*
 * Renders the field with an empty value and finds it by its translated placeholder, which is
 * expected to read "Ville".
 */
import { render, screen } from '@testing-library/react-native';
import { FilterField } from './FilterField';

test('the keyboard corrects no names of doctors and cities', async () => {
  await render(
    <FilterField
      value=""
      onChange={jest.fn()}
      placeholder="medical_appointment_city_search_label"
    />,
  );
  expect(screen.getByPlaceholderText('Ville')).toHaveProp('autoCorrect', false);
});
