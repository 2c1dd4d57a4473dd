/*
 * Checks how a phone names the parts of an upload. React Native's own FormData hands them to the
 * Networking module, where a spy catches them. Letters of any script stay, quotes and line breaks
 * are escaped, and slashes become underscores.
 */
import { waitFor } from '@testing-library/react-native';
import { NativeModules } from 'react-native';

// A phone has it before the app begins.
// biome-ignore lint/suspicious/noReactNativeDeepImports: it comes from nowhere else
globalThis.FormData = require('react-native/Libraries/Network/FormData').default;
/**
 * Required, not imported: imports would run before FormData is replaced above.
 */
const { fetchData } = require('.') as typeof import('.');

test.each([
  ['Ordonnance médecin 50%.pdf', 'Ordonnance médecin 50%.pdf'],
  ['وصفة طبية.pdf', 'وصفة طبية.pdf'],
  ['le "bon"\r\n.pdf', 'le %22bon%22%0D%0A.pdf'],
  ['Devis 12/2026\\1.pdf', 'Devis 12_2026_1.pdf'],
])('a phone sends %j under the name that a browser gives it', async (name, sent) => {
  // mockReset leaves a spy that sends nothing, so the upload below never settles and isn't
  // awaited.
  const sendRequest = jest.spyOn(NativeModules.Networking, 'sendRequest').mockReset();
  const file = { uri: 'file:///mock/cache/1.pdf', type: 'application/pdf', name };
  fetchData.uploadOfflinePecFile({ file, name, index: 0, code: 'ORD' }, jest.fn());
  await waitFor(() => expect(sendRequest).toHaveBeenCalled());
  // The body is the fifth argument.
  const [, , , , body] = sendRequest.mock.lastCall ?? [];
  const form = 'form-data; name=';
  expect(body).toMatchObject({
    formData: [
      {
        uri: file.uri,
        headers: [
          ['content-disposition', `${form}"attachment"; filename="${sent}"`],
          ['content-type', file.type],
        ],
      },
      { string: 'ORD', headers: [['content-disposition', `${form}"documentType"`]] },
    ],
  });
});
