import { openFile } from '.';

const address = 'blob:https://exemple.ma/1';

test.each([
  { type: 'application/pdf', tab: 'free', opens: true, downloads: 0 },
  { type: 'image/jpeg', tab: 'free', opens: true, downloads: 0 },
  { type: 'application/pdf', tab: 'blocked', opens: true, downloads: 1 },
  // These could run a script as the app itself.
  { type: 'text/html', tab: 'free', opens: false, downloads: 1 },
  { type: 'image/svg+xml', tab: 'free', opens: false, downloads: 1 },
])('$type with a $tab tab', async ({ type, tab, opens, downloads }) => {
  URL.createObjectURL = () => address;
  const open = jest.spyOn(window, 'open').mockReturnValue(tab === 'free' ? window : null);
  const click = jest.spyOn(HTMLAnchorElement.prototype, 'click').mockReturnValue();
  open.mockClear();
  click.mockClear();
  expect(await openFile(`data:${type};base64,${btoa('content')}`)).toBe(true);
  expect(open.mock.calls).toEqual(opens ? [[address, '_blank']] : []);
  expect(click).toHaveBeenCalledTimes(downloads);
});

test('a file that is gone opens nothing', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  expect(await openFile('blob:https://exemple.ma/gone')).toBe(false);
});
