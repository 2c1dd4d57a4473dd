/*
 * Answers doctor searches, agendas, bookings and favourites. Doctors come from the fixed list,
 * while taken times, appointments and favourites live in the world's appointment book. Search,
 * profile, agenda and booking accept visitors; the list of appointments and the favourites need a
 * member. Each answer picks its own fields from the same doctor objects.
 */
import { Hono } from 'hono';
import type {
  AppointmentRequest,
  BookmarkRequest,
  Doctor,
  DoctorProfile,
  FavoriteDoctor,
} from '../../../src/core/server/records/appointments.ts';
import { nearby } from '../../geocoding/nearby.ts';
import { towns } from '../../geocoding/towns.ts';
import { Refusal, requireFields } from '../../refusal.ts';
import type { World } from '../../world.ts';
import { type DemoDoctor, doctors, specialities } from './doctors.ts';

/**
 * A search result leaves out phone, city and reasons, which come with the profile.
 */
const asFound = (doctor: DemoDoctor): Doctor => ({
  doctorId: doctor.doctorId,
  name: doctor.name,
  speciality: doctor.speciality,
  address: doctor.address,
  latitude: doctor.latitude,
  longitude: doctor.longitude,
  hasAgenda: doctor.hasAgenda,
});

/**
 * Favourites carry the doctor's number as "id", not as "doctorId".
 */
const asFavourite = ({ doctorId, name, speciality, address, hasAgenda }: DemoDoctor) =>
  ({ id: doctorId, name, speciality, address, hasAgenda }) satisfies FavoriteDoctor;

/**
 * Compared as text, since the id is a string in a path and may be a number in a body. It returns
 * the very object from the list, which the favourites rely on.
 */
function find(id: string | number): DemoDoctor {
  const doctor = doctors.find(({ doctorId }) => String(doctorId) === String(id));
  if (!doctor) throw new Refusal(404);
  return doctor;
}

/** Doctor search and booking, for everyone; appointments and favourites of members. */
export function appointmentRoutes(world: World): Hono {
  const book = world.appointmentBook;
  const routes = new Hono();

  routes.get('/appointment/referential', (c) => {
    world.visitorOrMember(c);
    return c.json({
      cities: towns.map(({ name }) => ({ name })),
      specialities: specialities.map((name) => ({ name })),
    });
  });

  routes.get('/doctor/search/city', (c) => {
    world.visitorOrMember(c);
    const { city, speciality } = c.req.query();
    requireFields({ city, speciality }, 'city', 'speciality');
    return c.json(
      doctors.filter((one) => one.city === city && one.speciality === speciality).map(asFound),
    );
  });
  routes.get('/doctor/search/location', (c) => {
    world.visitorOrMember(c);
    const { latitude, longitude, speciality } = c.req.query();
    requireFields({ latitude, longitude, speciality }, 'latitude', 'longitude', 'speciality');
    const position = { latitude: Number(latitude), longitude: Number(longitude) };
    // Nearness is judged by town, not by each doctor's own position, so doctors without
    // coordinates are found too.
    const near = nearby(position, towns).map(({ name }) => name);
    return c.json(
      doctors
        .filter((one) => near.includes(one.city) && one.speciality === speciality)
        .map(asFound),
    );
  });

  routes.get('/doctor/:id', (c) => {
    const member = world.visitorOrMember(c);
    const doctor = find(c.req.param('id'));
    // includes() compares objects by identity, which works because favourites hold the same
    // objects that find returns. A visitor gets false.
    const favorite = member !== undefined && book.favouritesOf(member).includes(doctor);
    return c.json({ ...doctor, favorite } satisfies DoctorProfile);
  });
  // The pattern lets through only the shape "YYYY-MM-DD", on which the book relies when it reads
  // the weekday and the last two digits.
  routes.get('/doctor/:id/agenda/:day{\\d{4}-\\d{2}-\\d{2}}', (c) => {
    world.visitorOrMember(c);
    // Some hours are held back by a sum: for doctor 301 on a 15th, 301 + 15 + 2 = 318 divides by
    // 3, so the third time, 10:00, is not offered, nor is each third one after it.
    return c.json(book.freeTimes(find(c.req.param('id')), c.req.param('day')));
  });

  routes.post('/appointment', async (c) => {
    const member = world.visitorOrMember(c);
    const request = await c.req.json<AppointmentRequest>();
    requireFields(request, 'date', 'doctorId', 'name', 'phone', 'reason');
    // An unknown doctor gives 404 before the book is touched, and a time that is not free gives
    // 409. A visitor's booking takes the time but enters no list of appointments.
    book.book(find(request.doctorId), request, member);
    return c.json({});
  });
  routes.get('/appointments', (c) => c.json(book.of(world.member(c))));

  routes.post('/doctors/bookmark', async (c) => {
    const member = world.member(c);
    const request = await c.req.json<BookmarkRequest>();
    requireFields(request, 'id', 'name', 'speciality', 'address', 'city', 'hasAgenda');
    // A switch, not an addition: sending the same doctor twice restores the membership as it was.
    // Of the body only the id is used, although the other fields are required.
    book.switchFavourite(member, find(request.id));
    return c.json({});
  });
  routes.get('/doctors/favorites', (c) =>
    c.json(book.favouritesOf(world.member(c)).map(asFavourite)),
  );

  return routes;
}
