import { wait } from '../../core/wait';

/** For code that is loaded late: a browser that has lost its connection asks until it gets it. */
export async function persist<Code>(fetch: () => Promise<Code>): Promise<Code> {
  for (;;) {
    try {
      return await fetch();
    } catch (error) {
      console.warn(error);
      await wait(1000);
    }
  }
}
