/*
 * Books appointments and marks favourites through `fetchData`, first as a visitor and then as a
 * member. The helpers build on each other: one finds a doctor with an agenda, one a free time of
 * that doctor, and one turns both into a request. No date is fixed, because the free times are
 * looked up from tomorrow on.
 */
import dayjs from 'dayjs';
import { logIn } from '../../../../tools/jest/standIn';
import type { AppointmentRequest, DoctorProfile } from '../records/appointments';
import { fetchData } from '.';

/** The first free time of a doctor in the days to come. */
async function firstFreeTime({ doctorId }: DoctorProfile) {
  // Tomorrow and the six days after it. Today is left out, as its times may already have passed.
  for (let days = 1; days < 8; days += 1) {
    const day = dayjs().add(days, 'day').format('YYYY-MM-DD');
    // An empty day gives undefined here, and the search goes on with the next one.
    const [time] = (await fetchData.getDoctorAgenda(doctorId, day)).data;
    if (time) return { day, time };
  }
  throw new Error('No free time');
}

async function bookableDoctor(city: string): Promise<DoctorProfile> {
  const { specialities } = (await fetchData.getAppointmentReferentials()).data;
  const found = await fetchData.getDoctorsByCity(city, specialities[0]!.name);
  const doctor = found.data.find(({ hasAgenda }) => hasAgenda)!;
  // The search result is only used for its id: the request needs the `reasons` of the full
  // profile.
  return (await fetchData.getDoctorDetail(doctor.doctorId)).data;
}

const requestFor = (doctor: DoctorProfile, date: string): AppointmentRequest => ({
  commentary: null,
  date,
  doctorAddress: doctor.address,
  doctorSpeciality: doctor.speciality,
  doctorId: doctor.doctorId,
  doctorLatitude: doctor.latitude,
  doctorLongitude: doctor.longitude,
  doctorName: doctor.name,
  doctorPhone: doctor.phone,
  name: 'Hanane Idrissi',
  phone: '0600000003',
  reason: doctor.reasons![0]!,
});

test('a visitor books a free time, which is then gone', async () => {
  const doctor = await bookableDoctor('Fès');
  expect(doctor.favorite).toBe(false);
  const { day, time } = await firstFreeTime(doctor);
  // The agenda gives "HH:mm" while a request takes seconds as well, so 09:30 becomes 09:30:00.
  const request = requestFor(doctor, `${day} ${time}:00`);
  await fetchData.takeAppointment(request);
  expect((await fetchData.getDoctorAgenda(doctor.doctorId, day)).data).not.toContain(time);
  await expect(fetchData.takeAppointment(request)).rejects.toMatchObject({
    response: { status: 409 },
  });
});

test('doctors around a position are those of the town', async () => {
  const around = await fetchData.getDoctorsByLocation(34.03, -5, 'Cardiologie');
  expect(around.data).toEqual((await fetchData.getDoctorsByCity('Fès', 'Cardiologie')).data);
  // Two empty lists would be equal, too, and prove nothing.
  expect(around.data).not.toHaveLength(0);
});

describe('a member', () => {
  // Runs only for this group, so the tests above stay without a member.
  beforeAll(() => logIn('0600000003'));

  test('finds what was booked among the appointments to come', async () => {
    const doctor = await bookableDoctor('Rabat');
    const { day, time } = await firstFreeTime(doctor);
    await fetchData.takeAppointment(requestFor(doctor, `${day} ${time}:00`));
    const { upcoming, past } = (await fetchData.getMyAppointments()).data;
    expect(upcoming).toContainEqual(
      expect.objectContaining({ doctorName: doctor.name, date: `${day} ${time}:00`, state: 'EC' }),
    );
    // A set, because several appointments may share a state: each of the four has to occur, and no
    // other.
    expect(new Set(upcoming!.map(({ state }) => state))).toEqual(new Set(['EC', 'CO', 'RM', 'AM']));
    expect(past).not.toHaveLength(0);
  });

  test('makes a doctor a favourite and ends that by the same request', async () => {
    const { doctorId, name, speciality, address, city, hasAgenda } = await bookableDoctor('Tanger');
    // Asks the list and the profile at once and fails if they disagree.
    const isFavourite = async () => {
      const listed = (await fetchData.getBookmark()).data.some(({ id }) => id === doctorId);
      expect((await fetchData.getDoctorDetail(doctorId)).data.favorite).toBe(listed);
      return listed;
    };
    const request = { id: doctorId, name, speciality, address, city, hasAgenda };
    expect(await isFavourite()).toBe(false);
    await fetchData.addToBookmark(request);
    expect(await isFavourite()).toBe(true);
    await fetchData.addToBookmark(request);
    expect(await isFavourite()).toBe(false);
  });
});
