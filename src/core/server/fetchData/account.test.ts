/*
 * Plays the account flows through `fetchData` as the screens do, and checks each by what follows
 * from it: who can log in, what the member record shows, which refusal comes. Most flows go from a
 * sent code over its check to a final call that repeats the code. `lastRequest` shows what went
 * over the wire where field names or the token matter. Every test starts with the same member
 * logged in, and those that need another one log in again.
 */
import { inspect } from 'node:util';
import { demoPassword } from '../../../../stand-in/members';
import { lastRequest, logIn } from '../../../../tools/jest/standIn';
import type { ApiError } from '../http';
import { fetchData } from '.';

const verificationCode = '123456';

const home = async () => (await fetchData.getUserInfo()).data;

/** The title of the server's message when it refuses a call, else the status. */
const refusalOf = (call: Promise<unknown>) =>
  call.then(
    () => 'accepted',
    ({ response }: ApiError) => {
      // `Object` turns a missing body into an empty object, so that a refusal without one doesn't
      // throw here. The title is what stands before "||"; without a message the status comes back
      // as a number, such as 404.
      const { message }: { message?: string } = Object(response?.data);
      return message?.split('||')[0] ?? response?.status;
    },
  );

/** Whether the identity server lets someone in. */
const letsIn = (login: string, password: string) =>
  logIn(login, password).then(
    () => true,
    () => false,
  );

// The visitors' flows run with a member logged in, too. Only so does a missing token in their
// requests prove anything.
beforeEach(() => logIn('0600000001'));

describe('registration', () => {
  // One number is enough to be recognised by, here `hrNumber`; the others stay null. The birth
  // date has dashes here and must leave with slashes.
  const person = {
    cardId: null,
    birthdate: '14-03-1984',
    hrNumber: 'M2001',
    insuredNumber: null,
  };

  test('a newcomer becomes a member who logs in with the phone number', async () => {
    const phone = '0612000001';
    const password = 'Ghita2026Ghita';
    const contact = { newCardId: 'BK2001', phone, email: 'ghita@exemple.ma' };

    await fetchData.verifyAccounts(person);
    const { data: sent } = await fetchData.registration({ ...person, ...contact });
    // The answer to a first code: 3 more can be sent after it.
    expect(sent).toEqual({ countDown: 60, attempts: 3 });
    // A wrong code doesn't end the flow: the right one is still accepted right after it.
    const wrong = { phone, verificationCode: '654321' };
    expect(await refusalOf(fetchData.checkRegistration(wrong))).toBe('Code invalide');
    await fetchData.checkRegistration({ phone, verificationCode });
    await fetchData.finalizeRegistration({ verificationCode, password, phone });

    await logIn(phone, password);
    expect((await home()).adherent).toMatchObject({
      name: 'Ghita Mansouri',
      phone,
      email: 'ghita@exemple.ma',
      cin: 'BK2001',
    });
    // The same data that opened the registration is refused now, because the account exists.
    expect(await refusalOf(fetchData.verifyAccounts(person))).toBe('Compte existant');

    const verification = lastRequest('accounts/verify');
    // The `$` keeps out the later requests to `boarding/check` and `boarding/finalize`, whose
    // addresses go on after this word.
    const boarding = lastRequest('boarding$');
    const identity = { hrNumber: 'M2001', insuredNumber: null };
    // The two requests spell their fields differently: `cardId` and `birthDate` here, `cardID` and
    // `birthdate` in the next. A common spelling would break one of them.
    expect(verification?.body).toEqual({ ...identity, cardId: null, birthDate: '14/03/1984' });
    expect(boarding?.body).toEqual({
      ...identity,
      ...contact,
      cardID: null,
      birthdate: '14/03/1984',
    });
    // Someone was logged in, but none of this is that member's business.
    expect(verification?.headers.authorization).toBeUndefined();
    expect(boarding?.headers.authorization).toBeUndefined();
  });

  test.each([
    ['accepted', 'the affiliation number', { insuredNumber: '2002' }],
    ['accepted', 'the identity card', { cardId: 'AB2002' }],
    [
      'Identification impossible',
      'another birth date',
      { cardId: 'AB2002', birthdate: '03-04-1984' },
    ],
    [
      'Identification impossible',
      'numbers of two people',
      { cardId: 'AB2002', insuredNumber: '2003' },
    ],
    ['Identification impossible', 'only a birth date', {}],
  ])('%s: an insured person who gives %s', async (outcome, _, given) => {
    // Clears the `hrNumber` of `person` as well, so that only what a case gives can identify
    // anybody. The last case therefore sends three nulls and a birth date.
    const nothing = { cardId: null, hrNumber: null, insuredNumber: null };
    const call = fetchData.verifyAccounts({ ...person, ...nothing, ...given });
    expect(await refusalOf(call)).toBe(outcome);
  });
});

describe('passwords', () => {
  test('a forgotten and a changed password count at the next login', async () => {
    const phone = '0600000005';
    // Holds characters that mean something in a URL or a form: unescaped, `&` would end the value
    // and `+` would arrive as a space. The login below succeeds only if both ways of sending keep
    // the text whole.
    const awkward = 'Été 50% & +1#=?';
    await logIn(phone);
    await fetchData.passwordChangeRequest({ newPassword: awkward });
    expect(await letsIn(phone, demoPassword)).toBe(false);
    expect(await letsIn(phone, awkward)).toBe(true);

    await fetchData.resetPasswordRequest({ phone });
    await fetchData.resetPasswordCheck({ phone, verificationCode });
    // The same code is tried with three passwords. The one in use is refused and leaves the code
    // valid, the next is accepted and uses it up, and so the third fails because of the code.
    const reset = (password: string) =>
      fetchData.finalizePwdReseting({ verificationCode, password, phone });
    expect(await refusalOf(reset(awkward))).toBe('Mot de passe refusé');
    await reset(demoPassword);
    expect(await letsIn(phone, demoPassword)).toBe(true);
    expect(await refusalOf(reset('UnAutre2026'))).toBe('Code invalide');
  });

  test('a refused password is not in the error that screens and reports get', async () => {
    // Turns the refusal into a value. Had the call succeeded, its answer would have no `response`,
    // and the next line would fail the test.
    const error = await fetchData.passwordChangeRequest({ newPassword: 'court' }).catch((e) => e);
    expect(error.response.status).toBe(400);
    // Without a depth limit and with hidden properties, the text covers whatever hangs on the
    // error, such as a request or its settings. Neither the password nor the name of its field may
    // turn up there.
    expect(inspect(error, { depth: null, showHidden: true })).not.toMatch(/court|newPassword/);
  });

  test('a temporary password opens nothing until it is changed', async () => {
    const phone = '0600000008';
    const password = 'Imane2026Imane';
    const change = (temporaryPassword: string) =>
      fetchData.changeTemporaryPassword({ password, phone, temporaryPassword });
    // The temporary password is right, but can't log in. That is why the change below works
    // without a session and takes it as proof.
    expect(await letsIn(phone, demoPassword)).toBe(false);
    expect(await refusalOf(change('PasLeBon2026'))).toBe('Changement refusé');
    await change(demoPassword);
    expect(await letsIn(phone, password)).toBe(true);
  });
});

test('an e-mail login moves to a phone number, and that to another one', async () => {
  // The second move starts from the login that the first one ended with, so their order matters.
  const moves = [
    {
      from: 'nora.sebti@exemple.ma',
      to: '0613000001',
      // A function, so that the request leaves in its turn of the loop, after the login as `from`.
      send: () => fetchData.userMigration({ phone: '0613000001' }),
      check: fetchData.userMigrationOTP,
      finalize: fetchData.userMigrationFinalize,
    },
    {
      from: '0613000001',
      to: '0613000002',
      send: () => fetchData.changeUserIds({ newId: '0613000002' }),
      check: fetchData.changeIdsOTP,
      finalize: fetchData.changeIdsFinalize,
    },
  ];
  for (const { from, to, send, check, finalize } of moves) {
    await logIn(from);
    expect((await send()).data.attempts).toBe(3);
    expect(await refusalOf(check({ phone: to, verificationCode: '1' }))).toBe('Code invalide');
    await check({ phone: to, verificationCode });
    await finalize({ newLogin: to, verificationCode });
    // The move changes the login only: the password stays, and the old login stops working.
    expect(await letsIn(from, demoPassword)).toBe(false);
    // This login also opens the session with which the next line reads the member record, so it
    // has to come before it.
    expect(await letsIn(to, demoPassword)).toBe(true);
    expect((await home()).adherent.phone).toBe(to);
  }
});

test('codes can be sent four times a day to one number, and only to a free one', async () => {
  const answers = [];
  // One after the other, because each answer tells how many sends are left after it.
  for (let sends = 0; sends < 4; sends += 1) {
    answers.push((await fetchData.changeUserIds({ newId: '0614000001' })).data.attempts);
  }
  // The fourth answer says 0 and still counts as sent; the fifth call is the first to be refused.
  expect(answers).toEqual([3, 2, 1, 0]);
  const send = (newId: string) => refusalOf(fetchData.changeUserIds({ newId }));
  expect(await send('0614000001')).toBe('Tentatives épuisées');
  // This number is the login of another member. The next one starts with 05, where the accepted
  // ones start with 06.
  expect(await send('0600000003')).toBe('Numéro déjà utilisé');
  expect(await send('0522000001')).toBe('Numéro invalide');
});

test('the contact for emergencies stands in the member record', async () => {
  await fetchData.updateUserInfos([
    { name: 'address', value: '12, rue des Orangers, Rabat' },
    { name: 'phone', value: '' },
  ]);
  expect((await home()).adherent).toMatchObject({
    secondaryAddress: '12, rue des Orangers, Rabat',
    secondaryPhone: '',
  });
});

test('the profile picture comes back as it was sent until it is taken away', async () => {
  const picture = btoa('the bytes of a picture');
  const send = (type: string) =>
    fetchData.uploadProfileImage({ uri: `data:${type};base64,${picture}`, type, name: 'moi.jpg' });
  // A refusal without a message, hence the status. The type in the data URI and the one beside it
  // change together.
  expect(await refusalOf(send('application/pdf'))).toBe(400);
  await send('image/jpeg');
  // The record holds the bare base64, without the `data:` part that was sent before it.
  expect((await home()).avatar).toBe(picture);
  await fetchData.deleteProfileImage();
  expect((await home()).avatar).toBeNull();
});

describe('bank account', () => {
  const rib = '011780000000000000009947';

  test('a request waits in the history and in the member record', async () => {
    // Read before the request, to show later that the valid account number stays in force while
    // the new one waits.
    const before = await home();
    const ask = () => fetchData.submitRibUpdateRequest(before.adherent, rib, '202603101015');
    // The request needs a certificate uploaded under the same operation id. Without one it is
    // refused, and the same call passes after the upload.
    expect(await refusalOf(ask())).toBe('Document manquant');
    const file = { uri: 'data:application/pdf;base64,', type: 'application/pdf', name: 'rib.pdf' };
    const certificate = { file, name: file.name, index: 0, code: 'RIB_ADH' };
    await fetchData.upload({ ...certificate, operationId: '202603101015' }, () => {});
    await ask();

    const { data: history } = await fetchData.getRibHistory();
    // The newest comes first: the waiting request stands before the three that were there already.
    expect(history.map(({ codeStatus }) => codeStatus)).toEqual(['W', 'V', 'R', 'V']);
    expect(history[0]?.rib).toBe(rib);
    expect((await home()).pdhDashboard).toMatchObject({
      modifyRib: true,
      rib: {
        statusCode: 'W',
        ribInstance: rib,
        ribValid: before.pdhDashboard?.rib?.ribValid,
      },
    });
    // `operationCode` joins the operation id and the member number with an underscore:
    // 202603101015 and 1001 here.
    expect(lastRequest('zazidoriv/rib$')?.body).toEqual({
      typeDemande: 'MODIFICATION_RIB',
      numeroAdherent: '1001',
      numeroContrat: before.adherent.contractNumber,
      categorie: 'A1',
      rib,
      operationCode: '202603101015_1001',
    });
  });

  test('only a rejected request has a document, and only for its member', async () => {
    const { data: history } = await fetchData.getRibHistory();
    // Found by status and not by position, since a new request moves the others down the list.
    const rejected = history.find(({ codeStatus }) => codeStatus === 'R')!;
    const valid = history.find(({ codeStatus }) => codeStatus === 'V')!;
    expect((await fetchData.getRejectedFile(rejected.id!)).data).toEqual({
      nomDocument: 'attestation RIB.pdf',
      dateEnregistrement: rejected.transactionDate,
    });
    expect(await refusalOf(fetchData.getRejectedFile(valid.id!))).toBe(404);
    // The id is right, but the session is another member's: the answer is the same 404 as for a
    // request without a document.
    await logIn('0600000006');
    expect(await refusalOf(fetchData.getRejectedFile(rejected.id!))).toBe(404);
  });
});
