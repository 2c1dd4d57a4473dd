import { render, screen } from '@testing-library/react';
import { AmcTiles } from './AmcTiles';

test.each([
  [0, 'Aucun dossierDéposé', 'Aucun dossierTraité'],
  [1, 'En cours d’approbation1 DossierDéposé', '1 DossierTraité'],
  [12, 'En cours d’approbation12 DossiersDéposés', '12 DossiersTraités'],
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
  const textOf = (tile: string) =>
    screen.getByTestId(`amc_dashboard_raccourcie_${tile}_docs_button`).textContent;
  expect(textOf('deposited')).toBe(deposited);
  expect(textOf('reimbursed')).toBe(`30 derniers jours${reimbursed}`);
});
