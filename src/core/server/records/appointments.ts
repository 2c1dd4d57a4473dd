import { filled, flag, id, list, optional, orElse, record, text } from '../shapes';

type DoctorId = string | number;

/** Decimal degrees; null or absent when the servers know no position. */
type Coordinate = number | string | null;

/** What can be searched for. The searches send the names. */
export type MedicalAppointmentReferentials = {
  cities: { name: string }[];
  specialities: { name: string }[];
};

const names = filled(list(record<{ name: string }>({ name: text })));
export const referentials = record<MedicalAppointmentReferentials>({
  cities: names,
  specialities: names,
});

/** A doctor as the searches find them. */
export type Doctor = {
  doctorId: DoctorId;
  name: string;
  speciality: string;
  address: string;
  latitude?: Coordinate;
  longitude?: Coordinate;
  /** Takes appointments online. */
  hasAgenda: boolean;
};

export const doctors = list(record<Doctor>({ doctorId: id, name: text, hasAgenda: flag }));

export type DoctorProfile = Doctor & {
  city: string;
  /** Empty or absent: none. */
  phone?: string | null;
  /** The member keeps this doctor among the favourites. */
  favorite: boolean;
  /** What one can consult the doctor for. */
  reasons?: ConsultationReason[] | null;
};

export type ConsultationReason = { id: string | number; name: string };

export const doctorProfile = record<DoctorProfile>({
  doctorId: id,
  name: text,
  hasAgenda: flag,
  favorite: flag,
  reasons: optional(list(record<ConsultationReason>({ name: text }))),
});

/** "EC": waits for the doctor, "CO": confirmed, "RM": postponed, "AM": cancelled by the doctor. */
export type AppointmentState = 'EC' | 'CO' | 'RM' | 'AM';

export type Appointment = {
  doctorId: DoctorId;
  doctorName: string;
  doctorSpeciality: string;
  doctorAddress: string;
  doctorPhone?: string | null;
  doctorLatitude?: Coordinate;
  doctorLongitude?: Coordinate;
  /** ISO 8601 date and time, in local time when it names no zone. */
  date: string;
  state?: AppointmentState;
  reason: string;
  commentary?: string | null;
};

/** The member's appointments, each list in the order to show. */
export type MyAppointments = { upcoming?: Appointment[]; past?: Appointment[] };

const appointments = orElse(list(record<Appointment>({ date: text })), undefined);
export const myAppointments = record<MyAppointments>({
  upcoming: appointments,
  past: appointments,
});

export type AppointmentRequest = {
  /** Null when nothing was ever typed. */
  commentary: string | null;
  /** "YYYY-MM-DD HH:mm:ss" */
  date: string;
  doctorAddress: string;
  doctorSpeciality: string;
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

export const favoriteDoctors = list(record<FavoriteDoctor>({ id, name: text, hasAgenda: flag }));

/** Makes a doctor a favourite, or ends that: the servers switch it. */
export type BookmarkRequest = FavoriteDoctor & { city: string };
