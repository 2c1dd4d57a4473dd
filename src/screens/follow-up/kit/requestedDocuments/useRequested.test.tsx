/*
 * Takes the hook and its list of cards through a whole sending: two documents are asked for, files
 * are added, the member declines, a first attempt fails and a second succeeds. `Page` stands in
 * for a folder's page and shows `sent` instead of the list once there is one. The upload rules,
 * requests and dialogs are the real ones, while the picker, the source sheet, `submit` and the
 * events are mocks. The steps build on each other, so their order matters.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { logIn } from '../../../../../tools/jest/standIn';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { useChange } from '../../../../core/requests/useChange';
import { useRequests } from '../../../../core/requests/useRequests';
import { ApiError } from '../../../../core/server/http';
import { satisfaction } from '../../../../core/tables/satisfaction';
import { pickFiles } from '../../../../platform/pickers';
import { LayerHost } from '../../../../ui/layer/LayerHost';
import { DetailMissedDocsList } from './DetailMissedDocsList';
import { type RequestedKind, useRequested } from './useRequested';

jest.mock('../../../../core/analytics/fireTag');
jest.mock('../../../../platform/pickers');
// The sheet that offers the sources isn't drawn, so `add` calls `pickFrom` itself.
jest.mock('../../../../ui/bottomSheet/BottomSheet', () => ({ BottomSheet: () => null }));

const submit = jest.fn();
const onEnd = jest.fn();
const refresh = jest.fn();

/**
 * Has no `confirm` tag: "Confirmer" counts nothing, and the list of events at the end relies on
 * that.
 */
const kind: RequestedKind = {
  limits: { total: 30, file: 10 },
  retries: [],
  submit,
  survey: satisfaction.uploadMissingDocsDevis,
  endText: 'devis_deposit_missing_docs_success_button',
  tags: {
    add: AnalyticsTags.devisAddUploadMissingDocs,
    ask: AnalyticsTags.devisSendUploadMissingDocs,
    end: AnalyticsTags.devisSuccessdUploadMissingDocs,
  },
};

/**
 * Set anew at each render of `Page`, so that the test reads the latest state and can call the hook
 * from outside.
 */
let requested: ReturnType<typeof useRequested>;

function Page() {
  requested = useRequested(kind, { requests: useRequests(), changing: useChange(refresh), onEnd });
  if (requested.sent) return requested.sent;
  return (
    <>
      <DetailMissedDocsList
        uploads={requested.uploads}
        onSendDocsPress={() => requested.ask('5000001')}
      />
      {requested.dialogs}
    </>
  );
}

async function press(name: string) {
  const button = await screen.findByRole('button', { name });
  await act(async () => void fireEvent.click(button));
}

async function add(slot: number, ...names: string[]) {
  const files = names.map((name) => ({
    name,
    uri: 'data:application/pdf;base64,JVBERi0=',
    type: 'application/pdf',
    size: 1000,
  }));
  jest.mocked(pickFiles).mockResolvedValue(files);
  // This press comes first, because it chooses the slot that `pickFrom` then fills.
  fireEvent.click(screen.getAllByRole('button', { name: /^Joindre/ })[slot]!);
  await act(() => requested.uploads.pickFrom('documents'));
}

/**
 * Null until the upload is done, since a file has its id only in the state "uploaded".
 */
function idOf(slot: number, position: number) {
  const file = requested.uploads.slots[slot]?.files[position];
  return file?.state === 'uploaded' ? file.id : null;
}

const isSendable = () =>
  screen.getByRole('button', { name: 'Envoyer' }).getAttribute('aria-disabled') !== 'true';

beforeAll(() => logIn('0600000004'));

test('the documents asked for are sent once the member is sure, and never twice', async () => {
  render(
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <LayerHost>
        <Page />
      </LayerHost>
    </SafeAreaProvider>,
  );
  expect(isSendable()).toBe(false);
  const asked = [{ motif: 'Ordonnance' }, { motif: 'Facture' }];
  act(() => requested.start(asked));
  await add(1, 'facture.pdf');
  // One of the two slots is still empty, and a single one is enough to hold the button back.
  expect(isSendable()).toBe(false);
  await add(0, 'a.pdf', 'b.pdf');
  await waitFor(() => expect(isSendable()).toBe(true));
  // Ids go by slot and then by position, not by the time of adding: "a.pdf" and "b.pdf" come
  // before "facture.pdf", although that was picked first.
  const documents = [idOf(0, 0), idOf(0, 1), idOf(1, 0)];
  // The folder has been loaded anew.
  act(() => requested.start(asked));

  await press('Envoyer');
  await press('Non');
  expect(submit).not.toHaveBeenCalled();

  submit.mockRejectedValueOnce(new ApiError('Network Error'));
  await press('Envoyer');
  await press('Confirmer');
  expect(refresh).not.toHaveBeenCalled();
  // The failed attempt keeps the files, so the member can send again without picking them anew.
  expect(requested.uploads.fileIds).toEqual(documents);
  await press('Envoyer');
  await press('Confirmer');
  expect(submit).toHaveBeenLastCalledWith({ declarationNumber: '5000001', documents });

  await screen.findByText('Documents envoyés !');
  expect(refresh).toHaveBeenCalledTimes(1);
  await press('Terminer');
  expect(onEnd).toHaveBeenCalledTimes(1);
  // The folder could not be loaded anew, perhaps.
  expect(isSendable()).toBe(false);
  expect(screen.getByText(/^Facture/)).toBeTruthy();
  const { add: adding, ask, end } = kind.tags;
  // Two presses on "Joindre", then three on "Envoyer": one declined, one failed, one that went
  // through. The last button adds the final event.
  expect(jest.mocked(fireTag).mock.calls.flat()).toEqual([adding, adding, ask, ask, ask, end]);
});
