import type {
  RibDemande,
  RibStatusCode,
  RibSummary,
} from '../../../src/core/server/records/rib.ts';
import type { Clock } from '../../control/clock.ts';

type PastRequest = { codeStatus: RibStatusCode; bankCode: string; daysAgo: number; motif?: string };

const first: PastRequest = { codeStatus: 'V', bankCode: '007', daysAgo: 400 };
const second: PastRequest = { codeStatus: 'V', bankCode: '012', daysAgo: 5 };
const refused: PastRequest = {
  codeStatus: 'R',
  bankCode: '230',
  daysAgo: 40,
  motif: 'Le titulaire du compte n’est pas l’adhérent.',
};

/** What a demo member asked for before, newest first. */
const stories = {
  changed: [second, refused, first],
  waiting: [{ ...second, codeStatus: 'W' }, first],
  refused: [{ ...refused, daysAgo: 1 }, first],
} satisfies Record<string, PastRequest[]>;

export type BankStory = keyof typeof stories;

/** What the bank writes about a new account. Nobody ever sent that of the demo members. */
type Certificate = { id: number; name: string };
const demoCertificate: Certificate = { id: 0, name: 'attestation RIB.pdf' };

type Request = Omit<RibDemande, 'transactionDate'> & {
  certificate: Certificate;
  day: () => string;
};

/** What the insurer says to a request: "V" to pay there from now on, "R" to go on as before. */
export type Verdict = { codeStatus: Exclude<RibStatusCode, 'W'>; motif?: string };

const banks = ['Banque de l’Atlas', 'Crédit du Littoral', 'Banque du Souss'];

/** The first three digits of an account number are its bank's. */
const bankOf = (rib: string) => banks[Number(rib.slice(0, 3)) % banks.length]!;

/** The members' bank accounts: what they asked for, newest first, and what came of it. */
export class BankAccounts {
  private readonly clock: Clock;
  private readonly requests = new Map<string, Request[]>();
  private lastId = 4100;

  constructor(clock: Clock) {
    this.clock = clock;
  }

  open(memberNumber: string, story: BankStory): void {
    const past = stories[story].map(({ bankCode, daysAgo, ...request }: PastRequest) => ({
      ...this.request(`${bankCode}780${memberNumber.padStart(16, '0')}47`, demoCertificate),
      ...request,
      day: () => this.clock.day(-daysAgo),
    }));
    this.requests.set(memberNumber, past);
  }

  /** What is asked for waits until somebody has it examined. */
  ask(memberNumber: string, rib: string, certificate: Certificate): void {
    this.requests.set(memberNumber, [this.request(rib, certificate), ...this.of(memberNumber)]);
  }

  /** Ends the wait of what the member asked for last. */
  examine(memberNumber: string, verdict: Verdict): void {
    const [last] = this.of(memberNumber);
    if (last?.codeStatus === 'W') Object.assign(last, verdict);
  }

  history(memberNumber: string): RibDemande[] {
    return this.of(memberNumber).map(({ day, certificate: _, ...request }) => ({
      ...request,
      transactionDate: day(),
    }));
  }

  /** The account in use and the last request; null for a member without an account. */
  summary(memberNumber: string): RibSummary | null {
    const history = this.history(memberNumber);
    const valid = history.find(({ codeStatus }) => codeStatus === 'V');
    const last = history[0];
    if (!last) return null;
    return {
      id: last.id,
      ribValid: valid?.rib,
      lastBank: valid?.ribBank,
      statusCode: last.codeStatus,
      ribInstance: last.codeStatus === 'W' ? last.rib : null,
      ribRejected: last.codeStatus === 'R' ? last.rib : null,
      bank: last.ribBank,
      entryDate: last.transactionDate,
      reason: last.motif,
    };
  }

  /** What came with a rejected request: nobody shows that of another one. */
  rejectedDocument(memberNumber: string, id: string) {
    const request = this.of(memberNumber).find((one) => String(one.id) === id);
    if (request?.codeStatus !== 'R') return undefined;
    return { ...request.certificate, date: request.day() };
  }

  private of(memberNumber: string): Request[] {
    return this.requests.get(memberNumber) ?? [];
  }

  private request(rib: string, certificate: Certificate): Request {
    this.lastId += 1;
    const today = this.clock.day();
    const ribBank = bankOf(rib);
    return { id: this.lastId, codeStatus: 'W', rib, ribBank, certificate, day: () => today };
  }
}
