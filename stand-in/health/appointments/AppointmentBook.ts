import type {
  Appointment,
  AppointmentRequest,
  AppointmentState,
  MyAppointments,
} from '../../../src/core/server/records/appointments.ts';
import type { UserInfo } from '../../../src/core/server/records/member.ts';
import type { Clock } from '../../control/clock.ts';
import { explained } from '../../refusal.ts';
import { type DemoDoctor, doctors } from './doctors.ts';

const morning = ['09:00', '09:30', '10:00', '10:30', '11:00', '11:30'];
const afternoon = ['14:30', '15:00', '15:30', '16:00', '16:30', '17:00'];

/** Of a day as "YYYY-MM-DD": none on Sundays, the morning on Saturdays. */
function consultingHours(day: string): string[] {
  const weekday = new Date(`${day}T12:00`).getDay();
  if (weekday === 0) return [];
  return weekday === 6 ? morning : [...morning, ...afternoon];
}

/** What every member has from the start. */
const demoAppointments: {
  /** Position in the list of doctors; the second one has no phone number. */
  doctor: number;
  days: number;
  time: string;
  state: AppointmentState;
  commentary?: string;
}[] = [
  {
    doctor: 0,
    days: 3,
    time: '10:00',
    state: 'CO',
    commentary: 'Apporter les dernières analyses.',
  },
  { doctor: 3, days: 8, time: '15:30', state: 'EC' },
  { doctor: 6, days: 12, time: '09:30', state: 'RM' },
  { doctor: 10, days: 15, time: '11:00', state: 'AM' },
  { doctor: 12, days: -20, time: '16:00', state: 'CO' },
  { doctor: 1, days: -45, time: '09:00', state: 'AM', commentary: 'Douleur depuis une semaine.' },
];

type DemoAppointment = Appointment & { date: string };

const appointmentWith = (
  doctor: DemoDoctor,
  rest: Pick<DemoAppointment, 'date' | 'state' | 'reason' | 'commentary'>,
): DemoAppointment => ({
  doctorId: doctor.doctorId,
  doctorName: doctor.name,
  doctorSpeciality: doctor.speciality,
  doctorAddress: doctor.address,
  doctorPhone: doctor.phone,
  doctorLatitude: doctor.latitude,
  doctorLongitude: doctor.longitude,
  ...rest,
});

/** The doctors' agendas, and the members' appointments and favourite doctors. */
export class AppointmentBook {
  private readonly clock: Clock;
  /** "<doctor> <date> <time>" of what was booked. */
  private readonly taken = new Set<string>();
  private readonly appointments = new Map<UserInfo, DemoAppointment[]>();
  private readonly favourites = new Map<UserInfo, DemoDoctor[]>();

  constructor(clock: Clock) {
    this.clock = clock;
  }

  /** "YYYY-MM-DD" */
  private day(fromNow = 0): string {
    return this.clock.day(fromNow).split('/').reverse().join('-');
  }

  private now(): string {
    return `${this.day()} ${this.clock.now().toTimeString().slice(0, 8)}`;
  }

  /** The times ("HH:mm") of a day that nobody has taken yet. */
  freeTimes({ doctorId, hasAgenda }: DemoDoctor, day: string): string[] {
    if (!hasAgenda) return [];
    const patientsByPhone = (index: number) => (doctorId + Number(day.slice(-2)) + index) % 3 === 0;
    return consultingHours(day).filter(
      (time, index) =>
        !patientsByPhone(index) &&
        !this.taken.has(`${doctorId} ${day} ${time}`) &&
        `${day} ${time}` > this.now(),
    );
  }

  /** Takes a free time, for a member or for a visitor. */
  book(doctor: DemoDoctor, request: AppointmentRequest, member?: UserInfo): void {
    const { date, reason, commentary } = request;
    const [day = '', time = ''] = date.split(' ');
    const start = time.slice(0, 5);
    if (!this.freeTimes(doctor, day).includes(start)) {
      throw explained(409, 'Créneau indisponible', 'Veuillez choisir une autre heure.');
    }
    this.taken.add(`${doctor.doctorId} ${day} ${start}`);
    if (!member) return;
    this.listOf(member).push(
      appointmentWith(doctor, { date, state: 'EC', reason: reason.name ?? '', commentary }),
    );
  }

  private listOf(member: UserInfo): DemoAppointment[] {
    const known = this.appointments.get(member);
    if (known) return known;
    const list = demoAppointments.map(({ days, time, state, commentary = '', ...demo }) => {
      const doctor = doctors[demo.doctor]!;
      const isSunday = consultingHours(this.day(days)).length === 0;
      return appointmentWith(doctor, {
        date: `${this.day(isSunday ? days + 1 : days)} ${time}:00`,
        state,
        reason: doctor.reasons?.[0]?.name ?? '',
        commentary,
      });
    });
    this.appointments.set(member, list);
    return list;
  }

  /** The next one first among those to come, the last one first among the past. */
  of(member: UserInfo): Record<keyof MyAppointments, DemoAppointment[]> {
    const now = this.now();
    const list = this.listOf(member).toSorted((one, other) => one.date.localeCompare(other.date));
    return {
      upcoming: list.filter(({ date }) => date >= now),
      past: list.filter(({ date }) => date < now).reverse(),
    };
  }

  /** One with an agenda and one without, until the member changes that. */
  favouritesOf(member: UserInfo): DemoDoctor[] {
    return this.favourites.get(member) ?? doctors.slice(1, 3);
  }

  switchFavourite(member: UserInfo, doctor: DemoDoctor): void {
    const list = this.favouritesOf(member);
    this.favourites.set(
      member,
      list.includes(doctor) ? list.filter((one) => one !== doctor) : [...list, doctor],
    );
  }
}
