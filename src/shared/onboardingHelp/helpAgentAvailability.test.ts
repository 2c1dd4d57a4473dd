import { helpAgentAvailability } from './helpAgentAvailability';

// 15 to 21 January 2024: Monday to Sunday, in the time zone of the phone.
test.each([
  ['2024-01-15T08:00:00.000', false],
  ['2024-01-15T08:00:00.001', true],
  ['2024-01-17T12:30:00.000', true],
  ['2024-01-19T17:59:59.999', true],
  ['2024-01-19T18:00:00.000', false],
  ['2024-01-20T08:30:00.000', false],
  ['2024-01-20T09:30:00.000', true],
  ['2024-01-20T12:59:59.999', true],
  ['2024-01-20T13:00:00.000', false],
  ['2024-01-21T12:00:00.000', false],
])('at %s the call centre answers: %s', (time, isOpen) => {
  expect(helpAgentAvailability(new Date(time))).toBe(isOpen);
});
