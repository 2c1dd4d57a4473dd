/*
 * Checks that a theme whose description is null is drawn with its name and without an empty text
 * element.
 */
import { render, screen } from '@testing-library/react-native';
import { CategoriesList } from './CategoriesList';

test('phones, which give an empty text a line, get none for a theme without a description', async () => {
  const themes = [{ id: 1, name: 'Devis', description: null }];
  await render(<CategoriesList faqCategories={themes} getQuestionByCategories={() => undefined} />);
  expect(screen.queryByText('Devis')).toBeOnTheScreen();
  // The pattern matches only a text of no characters.
  expect(screen.queryByText(/^$/)).not.toBeOnTheScreen();
});
