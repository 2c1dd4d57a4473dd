import type { NoPosition } from './types';

const longest = 20_000;

/** An unanswered question and a search without an end count as no position. */
export function inTime<Answer>(search: Promise<Answer>): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const none: NoPosition = 'none';
    const timer = setTimeout(() => reject(none), longest);
    search.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
