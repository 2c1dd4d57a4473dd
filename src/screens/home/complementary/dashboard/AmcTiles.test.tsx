/*
 * Renders the tiles with the same count in every counter and compares the texts shown, in order,
 * for none, one and several claims.
 */
import { render, screen } from '@testing-library/react';
import { textsOf } from '../../../../../tools/jest/shown';
import { AmcTiles } from './AmcTiles';

// With 0 the deposited tile has no badge, so its list starts with the count; with 1 or 12 the
// badge text comes first.
test.each([
  [0, ['Aucun dossier', 'Déposé'], ['Aucun dossier', 'Traité']],
  [1, ['En cours d’approbation', '1 Dossier', 'Déposé'], ['1 Dossier', 'Traité']],
  [12, ['En cours d’approbation', '12 Dossiers', 'Déposés'], ['12 Dossiers', 'Traités']],
])('%i claims are counted in words', (count, deposited, reimbursed) => {
  const homeData = {
    countFiledRecords: count,
    countCurrentRecords: count,
    countReimbursedRecords: count,
    missingDocumentsAlert: false,
    modifyRib: false,
    rib: null,
  };
  render(
    <AmcTiles homeData={homeData} gotoRepaymentScreen={jest.fn()} gotoAmcDeposit={jest.fn()} />,
  );
  // The test id is the tile's own id followed by _button, the suffix RaccourcieButton adds to its
  // touchable.
  const shown = (tile: string) =>
    textsOf(screen.getByTestId(`amc_dashboard_raccourcie_${tile}_docs_button`));
  expect(shown('deposited')).toEqual(deposited);
  expect(shown('reimbursed')).toEqual(['30 derniers jours', ...reimbursed]);
});
