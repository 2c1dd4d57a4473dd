import type { Rules } from '../../../core/forms/useForm';
import type {
  AppointmentRequest,
  BookmarkRequest,
  DoctorProfile,
} from '../../../core/server/records/appointments';
import { inputValidator } from '../../../ui/validators/inputValidator';
import type { CalendarDay } from '../kit/days';

/** A time of the doctor's agenda. */
export type Slot = {
  date: CalendarDay;
  /** "HH:mm" */
  time: string;
};

/** Null: never touched. */
export type BookingForm = {
  fullName: string | null;
  phoneNumber: string | null;
  /** By its name; empty with a doctor who names none to choose from. */
  selectedReason: string | null;
  comment: string | null;
  acceptedLegalNotice: boolean;
};

export const emptyForm: BookingForm = {
  fullName: null,
  phoneNumber: null,
  selectedReason: null,
  comment: null,
  acceptedLegalNotice: false,
};

export const fieldRules: Rules<BookingForm> = {
  fullName: inputValidator.defaultInput,
  phoneNumber: inputValidator.phoneNumber,
  selectedReason: (reason) => (reason === '' ? null : inputValidator.defaultInput(reason)),
};

/** What is needed has been typed into; whether it is right shows when it is sent. */
export const statesNotEmpty = (form: BookingForm) =>
  form.fullName !== null &&
  form.phoneNumber !== null &&
  form.selectedReason !== null &&
  form.acceptedLegalNotice;

const getMedicalReasonId = ({ reasons }: DoctorProfile, name: string) =>
  reasons?.find((reason) => reason.name === name)?.id;

/** The request for a checked form, as it was typed; null while something needed is missing. */
export function requestOf(
  doctor: DoctorProfile,
  { date, time }: Slot,
  { fullName, phoneNumber, selectedReason, comment }: BookingForm,
): AppointmentRequest | null {
  if (fullName === null || phoneNumber === null || selectedReason === null) return null;
  return {
    commentary: comment,
    date: `${date.dayValue} ${time}:00`,
    doctorAddress: doctor.address,
    doctorSpeciality: doctor.speciality,
    doctorId: doctor.doctorId,
    doctorLatitude: doctor.latitude,
    doctorLongitude: doctor.longitude,
    doctorName: doctor.name,
    doctorPhone: doctor.phone,
    name: fullName,
    phone: phoneNumber,
    reason: { id: getMedicalReasonId(doctor, selectedReason), name: selectedReason },
  };
}

/** The same makes the doctor a favourite and ends that. */
export const bookmarkOf = (doctor: DoctorProfile): BookmarkRequest => ({
  address: doctor.address,
  city: doctor.city,
  hasAgenda: doctor.hasAgenda,
  id: doctor.doctorId,
  name: doctor.name,
  speciality: doctor.speciality,
});
