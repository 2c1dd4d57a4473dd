import type { OtpSendResponse } from '../../../src/core/server/records/account.ts';
import type { Clock } from '../../control/clock.ts';
import { explained } from '../../refusal.ts';

/** The code that every SMS brings. */
const oneTimeCode = '123456';

const sendsOfADay = 4;

/** Codes sent to phones, each for one flow: a code for one thing opens nothing else. */
export class OneTimeCodes {
  private readonly clock: Clock;
  private readonly sent = new Map<string, { day: string; times: number }>();

  constructor(clock: Clock) {
    this.clock = clock;
  }

  send(flow: string, phone = ''): OtpSendResponse {
    if (!/^0[67]\d{8}$/.test(phone)) {
      throw explained(400, 'Numéro invalide', 'Aucun SMS ne peut être envoyé à ce numéro.');
    }
    const key = `${flow} ${phone}`;
    const day = this.clock.day();
    const earlier = this.sent.get(key);
    const times = earlier?.day === day ? earlier.times + 1 : 1;
    if (times > sendsOfADay) {
      throw explained(
        400,
        'Tentatives épuisées',
        'Vous avez demandé trop de codes aujourd’hui. Veuillez réessayer demain.',
      );
    }
    this.sent.set(key, { day, times });
    return { countDown: 60, attempts: sendsOfADay - times };
  }

  check(flow: string, phone = '', code = ''): void {
    if (!this.sent.has(`${flow} ${phone}`) || code !== oneTimeCode) {
      throw explained(400, 'Code invalide', 'Le code saisi est incorrect ou a déjà été utilisé.');
    }
  }

  /** The flow is through: its code is good for nothing more. */
  end(flow: string, phone: string): void {
    this.sent.delete(`${flow} ${phone}`);
  }
}
