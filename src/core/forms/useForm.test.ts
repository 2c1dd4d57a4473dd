/*
 * Drives the hook through two steps of one form, each with its own rules, to show which messages a
 * check replaces and which values it reads.
 */
import { act, renderHook } from '@testing-library/react';
import { type Rules, useForm } from './useForm';

type Fields = { phone: string | null; password: string | null; repeated: string | null };
const untouched: Fields = { phone: null, password: null, repeated: null };

const phoneStep: Rules<Fields> = { phone: (phone) => (phone ? null : 'no phone') };
/**
 * The second rule also takes the whole form, since it compares two fields.
 */
const passwordStep: Rules<Fields> = {
  password: (password) => (password ? null : 'no password'),
  repeated: (repeated, { password }) => (repeated === password ? null : 'not the same'),
};

test('a message stays until its step is checked again', async () => {
  const { result } = renderHook(() => useForm(untouched));
  const passes = (rules: Rules<Fields>) => act(async () => result.current.passes(rules));

  expect(await passes(phoneStep)).toBe(false);
  // Typing a right value leaves the old message in place, as the next expectation shows.
  act(() => result.current.onChange('phone', '0612345678'));
  act(() => result.current.onChange('repeated', 'b'));
  expect(result.current).toMatchObject({
    form: { phone: '0612345678', password: null, repeated: 'b' },
    inputError: { phone: 'no phone' },
  });

  // These rules do not name the phone, so its message survives the merge although its value is now
  // right.
  expect(await passes(passwordStep)).toBe(false);
  expect(result.current.inputError).toEqual({
    phone: 'no phone',
    password: 'no password',
    repeated: 'not the same',
  });
  expect(await passes(phoneStep)).toBe(true);
  expect(result.current.inputError).toMatchObject({ phone: null, password: 'no password' });
});

test('what has just been typed is checked', async () => {
  const { result } = renderHook(() => useForm(untouched));
  // Both calls fall in one act, before a new render, so the check passes only because it reads the
  // latest values and not the drawn ones.
  const passed = await act(async () => {
    result.current.onChange('phone', '0612345678');
    return result.current.passes(phoneStep);
  });
  expect(passed).toBe(true);
});
