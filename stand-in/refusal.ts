/** A call that the servers refuse, with the status and the body of their answer. */
export class Refusal extends Error {
  readonly status: number;
  readonly body: object;

  constructor(status: number, body: object = {}) {
    super(`Refused with ${status}`);
    this.status = status;
    this.body = body;
  }
}

/** The health API's own message: shown to the member under its title. */
export const explained = (status: number, title: string, text: string, code = 'ZD-I8') =>
  new Refusal(status, { message: `${title}||${text}`, code });

/** Refuses a body that lacks one of the fields; null counts as given. */
export function requireFields(body: unknown, ...names: string[]): void {
  const given = Object(body);
  const missing = names.filter((name) => given[name] === undefined || given[name] === '');
  if (missing.length > 0) {
    throw new Refusal(400, { apierror: { message: `Champ manquant : ${missing.join(', ')}` } });
  }
}
