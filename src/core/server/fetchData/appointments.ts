/*
 * Pairs each request about doctors and appointments with the shape that its answer must have. A
 * booking goes through several of these calls: the referentials name the specialities, a search
 * finds doctors, and the agenda gives the free times for `takeAppointment`. All go through
 * `asMember`, which also serves visitors here.
 */
import {
  type AppointmentRequest,
  type BookmarkRequest,
  type Doctor,
  doctorProfile,
  doctors,
  favoriteDoctors,
  myAppointments,
  referentials,
} from '../records/appointments';
import { text, usableList } from '../shapes';
import { healthUrl, query } from '../url';
import { asMember, expecting } from './calls';

/** Visitors search and book too; appointments and favourites are the member's. */
export const appointmentOperations = {
  getAppointmentReferentials: () =>
    expecting(referentials, asMember.get(healthUrl`zazidoriv/appointment/referential`)),

  getDoctorsByCity: (city: string, speciality: string) =>
    expecting(
      doctors,
      asMember.get(healthUrl`zazidoriv/doctor/search/city` + query({ city, speciality })),
    ),

  getDoctorsByLocation: (latitude: number, longitude: number, speciality: string) =>
    expecting(
      doctors,
      asMember.get(
        healthUrl`zazidoriv/doctor/search/location` + query({ latitude, longitude, speciality }),
      ),
    ),

  // This shape is made anew for the doctor asked for, while the other calls use fixed ones.
  getDoctorDetail: (doctorId: Doctor['doctorId']) =>
    expecting(doctorProfile(doctorId), asMember.get(healthUrl`zazidoriv/doctor/${doctorId}`)),

  /** The free times ("HH:mm") of a day ("YYYY-MM-DD"). */
  getDoctorAgenda: (doctorId: Doctor['doctorId'], day: string) =>
    expecting(
      usableList(text),
      asMember.get(healthUrl`zazidoriv/doctor/${doctorId}/agenda/${day}`),
    ),

  // `date` is day and time with seconds, "YYYY-MM-DD HH:mm:ss". A time that was taken meanwhile is
  // refused with status 409.
  takeAppointment: (request: AppointmentRequest) =>
    asMember.post(healthUrl`zazidoriv/appointment`, request),

  getMyAppointments: () =>
    expecting(myAppointments, asMember.get(healthUrl`zazidoriv/appointments`)),

  /** Adds the doctor to the favourites, or removes it. */
  addToBookmark: (doctor: BookmarkRequest) =>
    asMember.post(healthUrl`zazidoriv/doctors/bookmark`, doctor),

  // These entries carry the doctor's number as `id`, not as `doctorId`.
  getBookmark: () =>
    expecting(favoriteDoctors, asMember.get(healthUrl`zazidoriv/doctors/favorites`)),
};
