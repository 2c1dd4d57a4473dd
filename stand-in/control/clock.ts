/** The day that the servers' data is of. Tokens keep the real time, which the app compares with. */
export class Clock {
  private offset = 0;

  now(): Date {
    return new Date(Date.now() + this.offset);
  }

  set(to: string | null): void {
    this.offset = to === null ? 0 : new Date(to).getTime() - Date.now();
  }

  /** A day so many days from now, as the servers write it: "DD/MM/YYYY". */
  day(fromNow = 0): string {
    const date = this.now();
    date.setDate(date.getDate() + fromNow);
    const two = (value: number) => String(value).padStart(2, '0');
    return `${two(date.getDate())}/${two(date.getMonth() + 1)}/${date.getFullYear()}`;
  }
}
