/*
 * Runs both missing-documents screens against simulated server answers, with navigation and file
 * picking mocked. Each test opens a screen through open and works it by button names through
 * press, then checks what was popped, refreshed or requested. The cases cover a folder without a
 * list and the moment from which leaving a claim needs a confirmation.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { disturb, hold, logIn, seenRequests } from '../../../../tools/jest/standIn';
import { pop } from '../../../core/navigation/navigate';
import { pickFiles } from '../../../platform/pickers';
import { LayerHost } from '../../../ui/layer/LayerHost';
import { PecMissingDocsScreen } from './PecMissingDocsScreen';
import { RepayementMissingDocsScreen } from './RepayementMissingDocsScreen';

jest.mock('../../../core/navigation/navigate');
jest.mock('../../../platform/pickers');
// The sheet is reduced to its children, so its choices can be pressed without the sheet's own
// behaviour.
jest.mock('../../../ui/bottomSheet/BottomSheet', () => ({
  BottomSheet: ({ children }: { children: React.ReactNode }) => children,
}));

/**
 * Shared by the tests, so a check on its calls counts on earlier calls having been cleared.
 */
const refresh = jest.fn();

/** Opens a screen for a folder whose detail is `body`. */
async function open(Screen: typeof PecMissingDocsScreen, numeroDeclaration: string, body: object) {
  // Set before rendering, because the page asks for the detail as soon as it is mounted.
  disturb({ path: `${numeroDeclaration}/detail`, status: 200, body });
  render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <LayerHost>
        <Screen componentId="screen-1" data={{ numeroDeclaration }} refresh={refresh} />
      </LayerHost>
    </SafeAreaProvider>,
  );
}

async function press(name: string) {
  // Waits for the button, which may appear only after an answer; the async act then lets the
  // promises that the click started settle.
  const button = await screen.findByRole('button', { name });
  await act(async () => void fireEvent.click(button));
}

beforeAll(() => logIn('0600000004'));

// Both bodies leave askedFor without a list: the first has no detailCorrespondance, the second a
// null correspondanceDossiers.
test.each([
  [PecMissingDocsScreen, { lastCorrespondence: { motif: 'Incomplet' } }],
  [
    RepayementMissingDocsScreen,
    {
      dossierMaladie: { numeroDeclaration: '7000002', statutCode: '7', numeroBeneficiaire: 1 },
      correspondanceDossiers: null,
    },
  ],
])('a folder that does not say what it lacks can only be left', async (Screen, body) => {
  await open(Screen, '7000001', body);
  await press('OK');
  // The send button belongs to the part that is drawn only with a folder.
  expect(screen.queryByText('Envoyer')).toBeNull();
  await press('Retour');
  expect(pop).toHaveBeenCalledWith('screen-1');
  expect(refresh).not.toHaveBeenCalled();
});

test('a claim is left at once until a document has arrived', async () => {
  const correspondanceDossiers = [{ motif: 'Ordonnance' }];
  await open(RepayementMissingDocsScreen, '7000002', {
    dossierMaladie: { numeroDeclaration: '7000002', statutCode: '7', numeroBeneficiaire: 1 },
    correspondanceDossiers,
  });
  const uri = 'data:application/pdf;base64,JVBERi0=';
  const picked = { name: 'ordonnance.pdf', uri, type: 'application/pdf', size: 20_000 };
  jest.mocked(pickFiles).mockResolvedValue([picked]);
  // Holds back the answer to the upload, so the file stays without an id until arrive is called.
  const arrive = hold({ path: 'files/add' });
  await press('Ajouter le document : Ordonnance');
  await press('Documents');
  // The false is the claim's allowsSeveral: one file at a time.
  expect(pickFiles).toHaveBeenCalledWith('documents', false, expect.anything(), expect.anything());
  // No id has come yet, so this leaves without a question. As pop is a mock, the screen stays
  // mounted and the test can go on.
  await press('Retour');
  expect(pop).toHaveBeenCalledTimes(1);

  // With the id there, "Annuler" takes the place of "Retour" and opens the question; only the
  // answer to it pops a second time.
  arrive();
  await press('Annuler');
  await press('Ignorer');
  expect(pop).toHaveBeenCalledTimes(2);
  // Giving up also has to delete what was uploaded. The request may go out after the pop, hence
  // the wait.
  await waitFor(() => expect(seenRequests('files/delete/.*_1004/all')).not.toHaveLength(0));
});
