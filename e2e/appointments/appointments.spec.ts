/*
 * Checks in a browser how visitors and members book an appointment with a doctor, from the choice
 * of a day and a time through the form to the request that the servers receive. It also covers
 * what surrounds a booking: favourite doctors, the list of appointments, ways back, and messages
 * that open an appointment. App and servers start each test at the same fixed moment, because the
 * days and times on offer depend on it. Tests provoke trouble with `disturb` and `hold` or by
 * changing `standIn.world`, then count or compare what `seen` has recorded.
 */
import type { Page } from '@playwright/test';
import type { AppointmentRequest } from '../../src/core/server/records/appointments';
import { doctors } from '../../stand-in/health/appointments/doctors.ts';
import {
  button,
  expect,
  field,
  heading,
  popUp,
  quietHome,
  sheet,
  sheetGone,
  test,
} from '../setup/fixtures.ts';
import { nameLinks } from '../setup/nameLinks.ts';

const member = '0600000001';

/**
 * Days, times and reasons are all radio buttons, so one helper serves them. The exact name keeps a
 * short one from matching a longer one that contains it.
 */
const choice = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
const confirm = (page: Page) => button(page, 'Confirmer mon rendez-vous');
const agenda = (page: Page) => heading(page, 'Prenez votre rendez-vous en ligne');

/** From the search to the agenda of the member's favourite doctor. */
async function openAgenda(page: Page) {
  // Has to start at the search, with a member logged in. A click needs a single match, so exactly
  // one favourite may offer a booking: doctor 302.
  await button(page, 'Liste des médecins favoris').click();
  await sheet(page).getByRole('button', { name: 'Prendre un rendez-vous' }).click();
  await expect(agenda(page)).toBeVisible();
}

/**
 * Fills what a doctor with a list of reasons requires and leaves the comment and the visitor's
 * checkbox to the caller. Enter in the name must move the focus to the phone.
 */
async function fillForm(page: Page, phone: string) {
  await field(page, 'Nom et prénom').fill('Salma Bennani');
  await field(page, 'Nom et prénom').press('Enter');
  await expect(field(page, 'Téléphone')).toBeFocused();
  await field(page, 'Téléphone').fill(phone);
  await page.getByRole('button', { name: /^Motif de consultation/ }).click();
  await choice(page, 'Consultation').click();
  // The reasons lie in a sheet over the form; until it has gone, it could cover what the caller
  // presses next.
  await sheetGone(page);
}

/** A Monday, for the app and for the servers. */
const today = '2026-12-21T12:00Z';

test.beforeEach(async ({ page, standIn }) => {
  // Installed before the app loads, so that its very first look at the date gives this day. The
  // servers get the same one, or the two could disagree about which times are still to come.
  await page.clock.install({ time: today });
  standIn.world.clock.set(today);
  await nameLinks(page);
});

test('a visitor books a time of next month', async ({ page, open, disturb, standIn, seen }) => {
  // No member is given, so nobody is logged in. That is why the favourites are not offered and the
  // request must go without a token.
  await open('CreateAppointment', { data: 304 });
  await expect(button(page, 'Appeler')).toBeDisabled();
  await expect(page.getByText('aux favoris')).toBeHidden();
  await button(page, 'Prendre un rendez-vous').click();
  // A Sunday without free times: the app says so and doesn't let him go on.
  await choice(page, 'Dimanche 27 Décembre').click();
  await expect(page.getByText("Aucun créneau n'est disponible")).toBeVisible();
  await expect(button(page, 'Continuer')).toBeDisabled();
  await button(page, 'Janvier 2027').click();
  await choice(page, 'Lundi 4 Janvier').click();
  await choice(page, '09:00').click();
  await button(page, 'Continuer').click();

  // Typed and removed again, so the phone is empty when the form is checked. It gets its own
  // message, beside two about required fields.
  await field(page, 'Téléphone').fill('1');
  await button(page, 'Supprimer : Téléphone').click();
  await confirm(page).click();
  await expect(page.getByText('Ce champ est obligatoire')).toHaveCount(2);
  await expect(page.getByText('Numéro de téléphone invalide')).toBeVisible();
  await fillForm(page, '+212 6 00 00 00 01');
  await confirm(page).click();
  await expect(page.getByText('Ce champ est obligatoire')).toHaveCount(0);
  // The form had no more faults, yet nothing was sent while this box was unticked, as the empty
  // list of requests below proves.
  await page.getByRole('checkbox').click();

  // The way back keeps what was chosen and typed.
  await button(page, 'Retour').click();
  await expect(page.getByText('Lundi, 4 Janvier 2027')).toBeVisible();
  await button(page, 'Continuer').click();
  await expect(field(page, 'Nom et prénom')).toHaveValue('Salma Bennani');

  // The `$` matters: the list of appointments has the same path with an s at the end and would be
  // counted otherwise.
  expect(seen(/appointment$/)).toEqual([]);
  disturb({ path: 'zazidoriv/appointment$', cut: true });
  await confirm(page).click();
  await button(page, 'Fermer').click();
  standIn.world.disturbances.clear();
  // The form kept its content after the cut connection, so it can be sent again without typing.
  await confirm(page).dblclick();
  await expect(heading(page, 'Demande de rendez-vous envoyée !')).toBeVisible();
  await expect(page.getByText('09:00')).toBeVisible();

  // The doctors are numbered from 301, so index 3 is doctor 304, the one opened above.
  const { name, speciality, address, latitude, longitude } = doctors[3]!;
  const { headers, body } = seen(/appointment$/).at(-1)!;
  expect(headers).not.toHaveProperty('authorization');
  // The day and the time chosen become one text without a time zone: 4 January and 09:00 give
  // 2027-01-04 09:00:00. The phone has lost its country code and spaces, and the untouched comment
  // is null.
  expect(body).toEqual({
    commentary: null,
    date: '2027-01-04 09:00:00',
    doctorAddress: address,
    doctorSpeciality: speciality,
    doctorId: 304,
    doctorLatitude: latitude,
    doctorLongitude: longitude,
    doctorName: name,
    doctorPhone: '',
    name: 'Salma Bennani',
    phone: '0600000001',
    reason: { id: 1, name: 'Consultation' },
  });
});

test('a member books, is asked how it went, and follows the appointment', async ({
  page,
  open,
  standIn,
  disturb,
  seen,
}) => {
  quietHome({ standIn, disturb });
  await open('Home', { member });
  await button(page, 'Rendez-vous médical en ligne').click();
  await openAgenda(page);
  await choice(page, 'Mardi 22 Décembre').click();
  await choice(page, '09:30').click();
  await button(page, 'Continuer').click();
  await fillForm(page, member);
  await field(page, 'Commentaire').fill('Première visite');
  const someoneElse = { date: '2026-12-22 09:30:00' } as AppointmentRequest;
  // Takes the time directly in the servers' book after the member chose it, so the clash shows up
  // when he confirms. Index 1 is doctor 302, whose agenda is open.
  standIn.world.appointmentBook.book(doctors[1]!, someoneElse);
  await confirm(page).click();
  await expect(page.getByText('Créneau indisponible')).toBeVisible();
  await button(page, 'OK').click();
  await button(page, 'Retour').click();
  // The agenda was loaded anew: the lost time has gone and is no longer chosen, so he must pick
  // another before going on.
  await expect(choice(page, '10:00')).toBeVisible();
  await expect(choice(page, '09:30')).toBeHidden();
  await expect(button(page, 'Continuer')).toBeDisabled();
  await choice(page, '10:00').click();
  await button(page, 'Continuer').click();
  // The form isn't filled again; the comment typed before the clash must turn up in the
  // appointment at the end.
  await confirm(page).click();

  await button(page, 'OK').click();
  await button(page, 'Pas maintenant').click();
  await button(page, 'Mes prochains rendez-vous (5)').click();
  expect(seen(/zazidoriv\/appointments$/), 'at first, once booked, at the end').toHaveLength(3);
  await sheet(page).getByRole('button', { name: 'Afficher' }).first().click();
  await expect(heading(page, 'Rendez-vous en attente de confirmation')).toBeVisible();
  // The list below, with the same date, is still sliding away.
  await expect(page.getByText('Mardi, 22 Décembre 2026').last()).toBeVisible();
  await expect(page.getByText('Première visite')).toBeVisible();
});

test('an appointment whose confirmation got lost stands in the list', async ({
  page,
  open,
  disturb,
  seen,
}) => {
  await open('MedicalAppointment', { member });
  await openAgenda(page);
  await choice(page, 'Mardi 22 Décembre').click();
  await choice(page, '09:30').click();
  await button(page, 'Continuer').click();
  await fillForm(page, member);
  // After a timeout the app can't know whether the booking was made, so it has to fetch the list
  // again on the way back: one load before, two after.
  disturb({ path: 'zazidoriv/appointment$', status: 504 });
  await confirm(page).click();
  await button(page, 'OK').click();
  // A function rather than a number, because `poll` has to count afresh at each attempt.
  const loads = () => seen(/zazidoriv\/appointments$/).length;
  expect(loads()).toBe(1);
  await page.goBack();
  await expect.poll(loads).toBe(2);
});

test('a doctor who names no reasons is booked without one', async ({
  page,
  open,
  disturb,
  seen,
}) => {
  // A reason without a name counts as none: the form doesn't insist on one, and the request
  // carries an empty text in its place.
  const doctor = { name: 'Dr Skalli', hasAgenda: true, reasons: [{ id: 1, name: null }] };
  disturb({ path: 'doctor/302$', status: 200, body: doctor });
  // With `otherData` the agenda opens directly, without the press on "Prendre un rendez-vous" that
  // the visitor needed.
  await open('CreateAppointment', { member, data: 302, otherData: true });
  await choice(page, 'Mardi 22 Décembre').click();
  await choice(page, '09:30').click();
  await button(page, 'Continuer').click();
  await field(page, 'Nom et prénom').fill('Salma Bennani');
  await field(page, 'Téléphone').fill(member);
  await confirm(page).click();
  await expect(heading(page, 'Demande de rendez-vous envoyée !')).toBeVisible();
  expect(seen(/appointment$/)[0]!.body).toMatchObject({ reason: { name: '' } });
});

test('the heart shows what the servers know', async ({ page, open, disturb, hold, seen }) => {
  await open('MedicalAppointment', { member });
  await openAgenda(page);
  const isKept = button(page, 'Ajouté aux favoris');
  const isNotKept = button(page, 'Ajouter aux favoris');
  // The answer is held back until `refuse` is called. So the test can see that the heart changes
  // at once and returns to its old state when the refusal arrives.
  const refuse = hold({ path: 'doctors/bookmark', status: 500 });
  await isKept.click();
  await expect(isNotKept).toBeVisible();
  refuse();
  await expect(isKept).toBeVisible();

  await isKept.click();
  await isNotKept.click();
  // One request was refused, one removes the doctor and one adds him again, which leaves him a
  // favourite.
  await expect.poll(() => seen(/doctors\/bookmark/)).toHaveLength(3);
  await expect(isKept).toBeVisible();

  // Whoever leaves at once finds his list changed all the same.
  disturb({ path: 'doctors/bookmark', delay: 1000 });
  await isKept.click();
  // Leaves while the answer is still a second away; the list must already lack this doctor and
  // show the one that remains.
  await button(page, 'Retour').click();
  await button(page, 'Liste des médecins favoris').click();
  await expect(sheet(page).getByRole('button', { name: 'Voir profil' })).toHaveCount(1);
});

test('only the arrow asks whether the choice may be lost', async ({ page, open }) => {
  await open('MedicalAppointment', { member });
  await openAgenda(page);
  await choice(page, 'Mardi 22 Décembre').click();
  await button(page, 'Retour').click();
  const question = popUp(page);
  // "Non" stays and keeps the chosen day, "Oui" leaves and drops it. The browser's own way back,
  // tried at the end, leaves without a question.
  await question.getByText('Non').click();
  await expect(choice(page, 'Mardi 22 Décembre')).toBeChecked();
  await button(page, 'Retour').click();
  await question.getByText('Oui').click();
  await expect(heading(page, 'Trouver un médecin')).toBeVisible();

  await openAgenda(page);
  await choice(page, 'Mardi 22 Décembre').click();
  await page.goBack();
  await expect(heading(page, 'Trouver un médecin')).toBeVisible();
});

test('a doctor whose profile or agenda does not come', async ({ page, open, disturb }) => {
  await open('MedicalAppointment', { member });
  disturb({ path: 'doctor/302', status: 500, times: 1 });
  await button(page, 'Liste des médecins favoris').click();
  await sheet(page).getByRole('button', { name: 'Prendre un rendez-vous' }).click();
  await button(page, 'Réessayer plus tard').click();
  await expect(heading(page, 'Trouver un médecin')).toBeVisible();

  await openAgenda(page);
  // Set after the agenda has opened, so it hits the choice of a day. The first load and the retry
  // use up both failures, and the next choice succeeds.
  disturb({ path: 'agenda', status: 500, times: 2 });
  await choice(page, 'Mardi 22 Décembre').click();
  await button(page, 'Réessayer plus tard').click();
  // A failed load must not be passed off as a day without free times.
  await expect(page.getByText("Aucun créneau n'est disponible")).toBeHidden();
  await button(page, 'Réessayez').click();
  await button(page, 'Réessayer plus tard').click();
  await choice(page, 'Mardi 22 Décembre').click();
  await expect(choice(page, '09:30')).toBeVisible();
});

test('an appointment that a message tells of, in Arabic', async ({ page, open }) => {
  // The language must be stored before the app's scripts run, so this comes before `open`.
  await page.addInitScript(() => localStorage.setItem('language', 'ar'));
  // The values come as texts, coordinates included, and the state "RM" leads to the heading that
  // says the doctor has postponed. As the comment is empty, its heading must be missing.
  const data = {
    type: 'DIM_APPT',
    doctorName: 'Dr Amina Benjelloun',
    doctorSpeciality: 'Cardiologie',
    doctorAddress: '3, rue des Orangers, Fès',
    doctorPhone: '0535000001',
    doctorLatitude: '34.03',
    doctorLongitude: '-5.0',
    date: '2026-12-23 09:30:00',
    state: 'RM',
    reason: 'Consultation',
    commentary: '',
  };
  await open('AppointmentDetail', { data, member });
  await expect(heading(page, 'أجّل الطبيب الموعد')).toBeVisible();
  await expect(page.getByText('الأربعاء، 23 دجنبر 2026')).toBeVisible();
  await expect(heading(page, 'تعليق')).toBeHidden();
  await button(page, 'اتصال').click();
  await expect(page).toHaveTitle('tel:0535000001');
  await button(page, 'الاتجاهات').click();
  // The coordinates are passed on as texts: turned into a number, -5.0 would come out as -5 and
  // not match.
  await expect(page).toHaveTitle(/query=34.03,-5.0$/);
});
