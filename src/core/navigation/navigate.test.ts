import { navigate, navigationRef, pop } from './navigate';

const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReturnValue();

function stand(...ids: string[]): void {
  const routes = ids.map((key) => ({ key, name: 'Home' }));
  const state = { routes } as ReturnType<typeof navigationRef.getRootState>;
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue(state);
}

const moves = () => dispatch.mock.calls.map(([action]) => action);

beforeEach(() => dispatch.mockClear());

test('a screen opens over another once, and never over one that has gone', () => {
  stand('home');
  const refresh = jest.fn();
  for (let taps = 0; taps < 2; taps += 1) navigate('push', 'FaqScreen', 'home', 1, 2, refresh);
  navigate('push', 'About', 'gone');
  const params = { data: 1, otherData: 2, refresh, onPopNavigate: undefined };
  expect(moves()).toMatchObject([{ type: 'PUSH', payload: { name: 'FaqScreen', params } }]);
});

test('a new root takes the place of everything', () => {
  stand('home', 'faq');
  navigate('setRoot', 'Login', null, true, '0612345678', jest.fn());
  const params = { data: true, otherData: '0612345678' };
  expect(moves()).toMatchObject([
    { type: 'RESET', payload: { routes: [{ name: 'Login', params }] } },
  ]);
  expect(moves()[0]).not.toHaveProperty('payload.routes.0.params.refresh');
});

test('a screen that closes takes those over it along, and the root stays', () => {
  stand('home', 'faq', 'question');
  for (const id of ['home', 'gone', 'faq']) pop(id);
  expect(moves()).toMatchObject([{ type: 'POP', payload: { count: 2 } }]);
});
