import {
  filled,
  flag,
  id,
  knownBy,
  list,
  orElse,
  readable,
  record,
  spare,
  text,
  usableList,
} from '../shapes';

type DoctorId = string | number;

/** Decimal degrees; null or absent when the servers know no position. */
type Coordinate = number | string | null;

type Names = { name: string }[];

/** What can be searched for. The searches send the names. */
export type MedicalAppointmentReferentials = { cities: Names; specialities: Names };

const names = usableList(record<{ name: string }>({ name: text }));
/** Without a city, doctors can still be found around the phone. */
export const referentials = record<{ cities?: Names | null; specialities: Names }>({
  cities: spare(names),
  specialities: filled(names),
});

/** A doctor as the searches find them. */
export type Doctor = {
  doctorId: DoctorId;
  name: string;
  speciality?: string | null;
  address?: string | null;
  latitude?: Coordinate;
  longitude?: Coordinate;
  /** Takes appointments online. */
  hasAgenda: boolean;
};

const doctor = { name: text, hasAgenda: flag, ...readable('speciality', 'address') };
export const doctors = usableList(record<Doctor>({ doctorId: id, ...doctor }));

export type DoctorProfile = Doctor & {
  city?: string | null;
  /** Empty or absent: none. */
  phone?: string | null;
  /** The member keeps this doctor among the favourites. */
  favorite: boolean;
  /** What one can consult the doctor for. */
  reasons?: ConsultationReason[] | null;
};

export type ConsultationReason = { id: string | number; name: string };

/** Of the doctor who was asked for. */
export const doctorProfile = (doctorId: DoctorId) =>
  knownBy(
    ['doctorId', 'name'],
    record<DoctorProfile>({
      doctorId: orElse(id, doctorId),
      ...doctor,
      name: orElse(text, ''),
      favorite: flag,
      ...readable('city', 'phone'),
      reasons: spare(list(record<ConsultationReason>({ name: text }))),
    }),
  );

/** "EC": waits for the doctor, "CO": confirmed, "RM": postponed, "AM": cancelled by the doctor. */
export type AppointmentState = 'EC' | 'CO' | 'RM' | 'AM';

export type Appointment = {
  doctorId: DoctorId;
  doctorName?: string | null;
  doctorSpeciality?: string | null;
  doctorAddress?: string | null;
  doctorPhone?: string | null;
  doctorLatitude?: Coordinate;
  doctorLongitude?: Coordinate;
  /** ISO 8601 date and time, in local time when it names no zone. */
  date?: string | null;
  state?: AppointmentState | null;
  reason?: string | null;
  commentary?: string | null;
};

/** The member's appointments, each list in the order to show. */
export type MyAppointments = { upcoming?: Appointment[] | null; past?: Appointment[] | null };

export const appointmentTexts = readable(
  'doctorName',
  'doctorSpeciality',
  'doctorAddress',
  'doctorPhone',
  'date',
  'state',
  'reason',
  'commentary',
);
const appointment = knownBy(['doctorName', 'date'], record<Appointment>(appointmentTexts));
const appointments = spare(list(appointment));
export const myAppointments = record<MyAppointments>({
  upcoming: appointments,
  past: appointments,
});

export type AppointmentRequest = {
  /** Null when nothing was ever typed. */
  commentary: string | null;
  /** "YYYY-MM-DD HH:mm:ss" */
  date: string;
  doctorAddress: Doctor['address'];
  doctorSpeciality: Doctor['speciality'];
  doctorId: DoctorId;
  doctorLatitude: Doctor['latitude'];
  doctorLongitude: Doctor['longitude'];
  doctorName: string;
  doctorPhone: DoctorProfile['phone'];
  /** The patient. */
  name: string;
  phone: string;
  reason: { id: ConsultationReason['id'] | undefined; name: string };
};

/** A favourite doctor. */
export type FavoriteDoctor = Pick<Doctor, 'name' | 'speciality' | 'address' | 'hasAgenda'> & {
  id: DoctorId;
};

export const favoriteDoctors = usableList(record<FavoriteDoctor>({ id, ...doctor }));

/** Makes a doctor a favourite, or ends that: the servers switch it. */
export type BookmarkRequest = FavoriteDoctor & Pick<DoctorProfile, 'city'>;
