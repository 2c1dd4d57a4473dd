/*
 * Cancels a prior approval from its page, in two ways that depend on how far it has been treated.
 * With status 1 it ends at once as `a`; with status 7 it becomes 9 and has to be checked first.
 * Both tests fill in the same form, where the conditions must be accepted and a reason given, and
 * then make sure that the pages below show the new state.
 */
import type { Page } from '@playwright/test';
import type { World } from '../../stand-in/world';
import { button, expect, popUp, quietHome, test } from '../setup/fixtures.ts';

const member = '0600000001';

/**
 * The tests need the world to hold an approval with the status asked for; if there is none, they
 * stop at its first use.
 */
const approvalOf = (world: World, status: string) =>
  world.priorApprovals
    .of(world.members.get('1001')!)
    .find((approval) => approval.status === status)!;

const cancel = (page: Page) => button(page, 'Annuler ma prise en charge');
const conditions = (page: Page) => page.getByRole('checkbox');
const text = (page: Page) => page.getByRole('textbox', { name: 'Autre/Rajouter Motif' });
const validate = (page: Page) => button(page, 'Je valide l’annulation');
const confirm = (page: Page) => popUp(page).getByText('Confirmer');

test('a request that nobody has treated yet is cancelled at once', async ({
  page,
  open,
  standIn,
  disturb,
  seen,
}) => {
  quietHome({ standIn, disturb });
  const approval = approvalOf(standIn.world, '1');
  await open('Home', { member });
  await page.getByRole('tab', { name: 'Prises en charge' }).click();
  await page.getByText(approval.number).click();
  await cancel(page).click();

  await conditions(page).first().click();
  // The text beside a mark accepts nothing.
  await page.getByText('J’atteste').click();
  // Of 250 characters 240 are kept, as the counter shows.
  await text(page).fill('x'.repeat(250));
  await expect(page.getByText('240 / 240')).toBeVisible();
  // A reason is there, but only one of the conditions is accepted.
  await expect(validate(page)).toBeDisabled();
  await conditions(page).last().click();
  await page.getByRole('button', { name: /^Supprimer/ }).click();
  // Now the reverse: the conditions are accepted, but the text is gone and no reason is chosen.
  await expect(validate(page)).toBeDisabled();

  await page.getByRole('button', { name: 'Sélectionnez le motif' }).click();
  await page.getByRole('radio', { name: 'Mauvais documents' }).click();
  await text(page).fill('Le devis\na changé ');
  await validate(page).click();
  // Declining in the pop-up must send nothing, so the approval still has its first status.
  await popUp(page).getByText('Non').click();
  expect(approval.status).toBe('1');
  await validate(page).click();
  await confirm(page).dblclick();
  const result = page.getByRole('heading', { name: 'Annulation faite immédiatement' });
  await expect(result).toBeVisible();
  expect(approval.status).toBe('a');
  // The chosen reason and the text are joined by a space, and the line break and the trailing
  // space of the text are sent as typed. The single entry shows that the double click cancelled
  // once.
  expect(seen(/annulerPec/).map(({ body }) => body)).toEqual([
    { numeroDeclaration: approval.number, motif: 'Mauvais documents Le devis\na changé ' },
  ]);

  // What lies below has heard of it, though the member leaves without the button.
  await page.goBack();
  await expect(result).toBeHidden();
  await expect(cancel(page)).toBeHidden();
  await button(page, 'Retour').click();
  const card = page.getByRole('button', { name: new RegExp(`Référence.*${approval.number}`) });
  await expect(card).toContainText('Annulée');
});

test('a cancellation that fails keeps everything; one that has to be checked says so', async ({
  page,
  open,
  standIn,
  disturb,
  seen,
}) => {
  const approval = approvalOf(standIn.world, '7');
  // Counts how often the page of this approval was loaded, which tells whether it was brought up
  // to date.
  const loads = () => seen(new RegExp(`${approval.number}/detail`)).length;
  await open('DetailPEC', { data: { numeroDeclaration: approval.number }, member });
  await cancel(page).click();
  await button(page, 'Annuler').click();
  await cancel(page).click();
  // Leaving the form without cancelling changes nothing, so the page is not loaded again.
  expect(loads()).toBe(1);

  const send = async () => {
    await validate(page).click();
    await confirm(page).click();
  };
  // The text alone is enough as a reason; nothing is chosen from the list here.
  await text(page).fill('Plus besoin');
  for (const position of [0, 1]) await conditions(page).nth(position).click();
  // Without a number of times: a browser may try again by itself.
  disturb({ path: 'annulerPec', cut: true });
  await send();
  await button(page, 'Fermer').click();
  // The disturbance has no end of its own and would hit the second attempt as well.
  standIn.world.disturbances.clear();
  await expect(text(page)).toHaveValue('Plus besoin');
  await send();
  await expect(page.getByText('maximum de 72h')).toBeVisible();
  expect(approval.status).toBe('9');

  // The phone's own way back brings the page up to date as well.
  await page.goBack();
  await expect(page.getByText(approval.number)).toBeVisible();
  // One load came from opening the page, and the second has to come from going back after the
  // cancellation.
  await expect.poll(loads).toBe(2);
  await expect(cancel(page)).toBeHidden();
});
