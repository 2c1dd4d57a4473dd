import type {
  AppointmentRequest,
  BookmarkRequest,
  Doctor,
  DoctorProfile,
  FavoriteDoctor,
  MedicalAppointmentReferentials,
  MyAppointments,
} from '../records/appointments';
import { healthUrl, query } from '../url';
import { asMember } from './calls';

/** Visitors search and book too; appointments and favourites are the member's. */
export const appointmentOperations = {
  getAppointmentReferentials: () =>
    asMember.getRecord<MedicalAppointmentReferentials>(
      healthUrl`zazidoriv/appointment/referential`,
      'cities',
      'specialities',
    ),

  getDoctorsByCity: (city: string, speciality: string) =>
    asMember.getList<Doctor>(healthUrl`zazidoriv/doctor/search/city` + query({ city, speciality })),

  getDoctorsByLocation: (latitude: number, longitude: number, speciality: string) =>
    asMember.getList<Doctor>(
      healthUrl`zazidoriv/doctor/search/location` + query({ latitude, longitude, speciality }),
    ),

  getDoctorDetail: (doctorId: Doctor['doctorId']) =>
    asMember.getRecord<DoctorProfile>(healthUrl`zazidoriv/doctor/${doctorId}`),

  /** The free times ("HH:mm") of a day ("YYYY-MM-DD"). */
  getDoctorAgenda: (doctorId: Doctor['doctorId'], day: string) =>
    asMember.getList<string>(healthUrl`zazidoriv/doctor/${doctorId}/agenda/${day}`),

  takeAppointment: (request: AppointmentRequest) =>
    asMember.post(healthUrl`zazidoriv/appointment`, request),

  getMyAppointments: () => asMember.getRecord<MyAppointments>(healthUrl`zazidoriv/appointments`),

  /** Adds the doctor to the favourites, or removes it. */
  addToBookmark: (doctor: BookmarkRequest) =>
    asMember.post(healthUrl`zazidoriv/doctors/bookmark`, doctor),

  getBookmark: () => asMember.getList<FavoriteDoctor>(healthUrl`zazidoriv/doctors/favorites`),
};
