/** Prints a figure beside what we aim at. It depends on the machine, so it never fails. */
export const report = (what: string, figure: string, aim: string): void =>
  console.log(`    ${what}: ${figure} (aim: ${aim})`);
