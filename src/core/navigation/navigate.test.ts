/*
 * Checks which actions `navigate` and `pop` dispatch for a given stack. `stand` fakes the open
 * screens and `dispatch` is mocked, so no action changes the stack: it stays as `stand` set it
 * until the next call.
 */
import { navigate, navigationRef, pop } from './navigate';

const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReturnValue();

function stand(...ids: string[]): void {
  const routes = ids.map((key) => ({ key, name: 'Home' }));
  const state = { routes } as ReturnType<typeof navigationRef.getRootState>;
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue(state);
}

const moves = () => dispatch.mock.calls.map(([action]) => action);

test('a screen opens over another once, and never over one that has gone', () => {
  stand('home');
  const refresh = jest.fn();
  // The second `open` finds "home" still there, so only the check for a repeated push within
  // `slideDuration` can stop it.
  const open = () => navigate('push', 'devisDetails', 'home', '5001', 2, refresh);
  open();
  open();
  navigate('push', 'About', 'gone');
  // @ts-expect-error This screen takes nothing.
  navigate('push', 'About', 'gone', '5001');
  // @ts-expect-error A quote is named by its number alone.
  navigate('push', 'devisDetails', 'gone', { numeroDeclaration: '5001' });
  const params = { data: '5001', otherData: 2, refresh, onPopNavigate: undefined };
  expect(moves()).toMatchObject([{ type: 'PUSH', payload: { name: 'devisDetails', params } }]);
});

test('a new root takes the place of everything', () => {
  stand('home', 'faq');
  navigate('setRoot', 'Login', null, true, '0612345678', jest.fn());
  const params = { data: true, otherData: '0612345678' };
  expect(moves()).toMatchObject([
    { type: 'RESET', payload: { routes: [{ name: 'Login', params }] } },
  ]);
  // `toMatchObject` ignores extra properties, so the absence of `refresh` needs a check of its
  // own.
  expect(moves()[0]).not.toHaveProperty('payload.routes.0.params.refresh');
});

test('a screen that closes takes those over it along, and the root stays', () => {
  stand('home', 'faq', 'question');
  // "home" is at position 0 and "gone" at -1, so neither pops; "faq" is at 1 of 3 screens, which
  // gives 3 - 1 = 2.
  for (const id of ['home', 'gone', 'faq']) pop(id);
  expect(moves()).toMatchObject([{ type: 'POP', payload: { count: 2 } }]);
});
