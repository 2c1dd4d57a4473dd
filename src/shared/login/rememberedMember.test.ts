/*
 * Changes the remembered login and the saved card apart from each other. `read` gives the card
 * only while its phone number equals the login.
 */
import type { UserInfo } from '../../core/server/records/member';
import { rememberedMember } from './rememberedMember';

const salma = {
  adherent: { name: 'Salma Bennani', sex: 'F', phone: '0600000001' },
  avatar: null,
} as UserInfo;

// Forgets the login only; a card stays in storage, so each test saves its own.
beforeEach(() => rememberedMember.keepLogin());

test('a new login takes the card of another member away', async () => {
  await rememberedMember.keepCard(salma);
  await rememberedMember.changeLogin('0611111111', '0600000001');
  expect(await rememberedMember.read()).toBeNull();

  // With a login remembered, the same change moves both to 0611111111.
  await rememberedMember.keepLogin('0600000001');
  await rememberedMember.changeLogin('0611111111', '0600000001');
  await rememberedMember.changeAvatar('picture');
  expect(await rememberedMember.read()).toEqual({
    username: '0611111111',
    adherentName: 'Salma Bennani',
    adherentSexe: 'F',
    adherentPhoneNumber: '0611111111',
    avatar: 'picture',
  });

  // No old login is named, so the card keeps 0611111111 and no longer matches.
  await rememberedMember.changeLogin('0622222222');
  await rememberedMember.changeAvatar('picture');
  expect(await rememberedMember.read()).toBeNull();
});

test('nobody is greeted with the card of somebody else', async () => {
  await rememberedMember.keepCard(salma);
  await rememberedMember.keepLogin('0600000002');
  await rememberedMember.changeAvatar('picture');
  expect(await rememberedMember.read()).toBeNull();
  // The card was only hidden, and the picture never reached it.
  await rememberedMember.keepLogin('0600000001');
  expect(await rememberedMember.read()).toMatchObject({ username: '0600000001', avatar: null });
});
