import { fireEvent, render, screen } from '@testing-library/react';
import type { PecSummary } from '../../../../../core/server/records/pec';
import { PecElementCard } from './PecElementCard';

const approval: PecSummary = {
  numeroDeclaration: '5000273',
  statut: '2',
  etatLibelle: 'En cours d’étude',
  montantAccorde: 900,
  montantEnregiste: 1500,
  dateSaisie: '01/12/2026',
  libelleTypePrestataire: 'Clinique',
  medecin: 'Hicham Skalli',
  nomBeneficiaire: 'Salma Bennani',
};

const actions = {
  showFolderDetails: jest.fn(),
  showActions: jest.fn(),
  navigateToMissingDocsPage: jest.fn(),
};

const show = (change: object) =>
  render(
    <PecElementCard
      data={{ ...approval, ...change }}
      accessibilityLabel="pecElementCard_0"
      {...actions}
    />,
  );

test.each([
  [
    'being studied',
    {},
    'CliniqueHicham SkalliEn coursEn cours d’étudeDemandée le01/12/2026' +
      'BénéficiaireSalma Benn...Référence5000273',
  ],
  ['granted', { statut: '5' }, 'Accordée900 DH / 1500 DHDemandée le'],
  ['granted, without amounts', { statut: '5', montantAccorde: null }, 'Accordée- DH / 1500 DH'],
  ['cancelled', { statut: 'a', etatLibelle: 'Annulée par vous' }, 'AnnuléeAnnulée par vous'],
  ['with a status of its own', { statut: '11' }, 'En cours'],
  [
    'that lacks most of it',
    { etatLibelle: null, dateSaisie: undefined, nomBeneficiaire: null, medecin: null },
    'CliniqueEn coursDemandée leBénéficiaireRéférence5000273',
  ],
])('a request %s', (_, change, text) => {
  show(change);
  expect(screen.getByTestId('pecElementCard_0').textContent).toContain(text);
});

test('the badge of missing documents leads to them, and not to the request', () => {
  const { unmount } = show({ statut: '10' });
  expect(screen.queryByTestId('pecElementCard_0_missing_docs')).toBeNull();
  unmount();
  show({ statut: '7' });
  fireEvent.click(screen.getByTestId('pecElementCard_0_missing_docs'));
  expect(actions.navigateToMissingDocsPage).toHaveBeenCalledTimes(1);
  expect(actions.showFolderDetails).not.toHaveBeenCalled();
});
