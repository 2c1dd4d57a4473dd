import { useEffect, useReducer, useState } from 'react';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { useForm } from '../../../core/forms/useForm';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { useChange } from '../../../core/requests/useChange';
import { useRequests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import type { DoctorProfile } from '../../../core/server/records/appointments';
import { satisfaction } from '../../../core/tables/satisfaction';
import { useStoredMember } from '../../../shared/member/useStoredMember';
import { useSurvey } from '../../../shared/survey/useSurvey';
import type { CalendarDay } from '../kit/days';
import {
  type BookingForm,
  bookmarkOf,
  emptyForm,
  fieldRules,
  requestOf,
  type Slot,
} from './bookingRules';

/** `refresh` follows a booking, `onPopNavigate` a change among the favourites. */
export type CreateAppointmentProps = ScreenProps<'CreateAppointment'>;

type State = {
  view: 'profile' | 'form' | 'sent';
  showCalendar: boolean;
  selectedCalendar: CalendarDay | null;
  /** The free times of that day; null until they are known. */
  calendarTimesList: readonly string[] | null;
  selectedTime: string | null;
  showPopupCanceling: boolean;
};

const initialState: State = {
  view: 'profile',
  showCalendar: false,
  selectedCalendar: null,
  calendarTimesList: null,
  selectedTime: null,
  showPopupCanceling: false,
};

/** The way from a doctor's profile to an appointment. */
export function useCreateAppointment({ componentId, data = '', ...props }: CreateAppointmentProps) {
  const { refresh, onPopNavigate } = props;
  const [state, change] = useReducer(
    (before: State, changes: Partial<State>) => ({ ...before, ...changes }),
    { ...initialState, showCalendar: props.otherData === true },
  );
  const [doctorDetail, setDoctorDetail] = useState<DoctorProfile | null>(null);
  const { form, inputError, onChange, passes } = useForm<BookingForm>(emptyForm);
  const { load, send, pending, errorApiResponse, hideError } = useRequests();
  const changing = useChange(refresh);
  const { isRead, adherent } = useStoredMember();
  const isConnectedUser = adherent !== null;

  const leave = () => pop(componentId);
  const { finish: endJourney, survey } = useSurvey(satisfaction.medicalAppointment, () => {
    refresh?.();
    leave();
  });

  const { view, selectedCalendar: date, selectedTime: time } = state;
  // A time that somebody else has taken can't be chosen any more; the form still shows it.
  const isFree = time !== null && state.calendarTimesList?.includes(time);
  const slot: Slot | null = date && time && (isFree || view !== 'profile') ? { date, time } : null;

  const loadTimes = (day: CalendarDay, onFailure?: () => void) =>
    load(
      'agenda',
      () => fetchData.getDoctorAgenda(data, day.dayValue),
      (answer) => change({ calendarTimesList: answer.data }),
      onFailure,
    );

  useEffect(() => {
    if (!isRead) return;
    // Members have done so when they joined.
    if (isConnectedUser) onChange('acceptedLegalNotice', true);
    load(
      'profile',
      () => fetchData.getDoctorDetail(data),
      ({ data: doctor }) => {
        setDoctorDetail(doctor);
        if (!doctor.reasons?.length) onChange('selectedReason', '');
      },
    );
  }, [isRead, isConnectedUser, data, load, onChange]);

  return {
    ...state,
    doctorDetail,
    isConnectedUser,
    slot,
    form,
    inputError,
    onChange,
    pending,
    errorApiResponse,
    survey,
    leave,

    openCalendar: () => change({ showCalendar: true }),

    getDoctorAgenda(day: CalendarDay) {
      change({ selectedCalendar: day, calendarTimesList: null, selectedTime: null });
      loadTimes(day);
    },

    selectTime: (selectedTime: string) => change({ selectedTime }),

    /** "Continuer". */
    openForm() {
      fireTag(AnalyticsTags.appointment_next_step);
      change({ view: 'form' });
    },

    /** The servers only switch it, so a heart that shows the wrong thing would go on doing so. */
    addToBookmark() {
      if (!doctorDetail) return;
      const invert = () =>
        setDoctorDetail((doctor) => doctor && { ...doctor, favorite: !doctor.favorite });
      invert();
      // Whoever leaves before the answer finds his list changed all the same.
      fetchData.addToBookmark(bookmarkOf(doctorDetail)).then(() => onPopNavigate?.(), invert);
    },

    /** Without the consent nothing happens: the button is grey for it. */
    onSend() {
      if (!passes(fieldRules)) return;
      if (!form.acceptedLegalNotice || !doctorDetail || !slot) return;
      const request = requestOf(doctorDetail, slot, form);
      if (!request) return;
      send(
        'booking',
        changing(() => {
          fireTag(AnalyticsTags.appointment_confirmation);
          return fetchData.takeAppointment(request);
        }),
        () => change({ view: 'sent' }),
        (_, alert) => {
          alert();
          // Somebody else may have been faster: the agenda behind the form has to know.
          loadTimes(slot.date, () => undefined);
        },
      );
    },

    /** The member has read the confirmation. */
    finish() {
      fireTag(AnalyticsTags.appointment_confirmed);
      endJourney();
    },

    /** The arrow only: the phone's own button closes the screen. */
    onBackPressed() {
      if (view === 'form') change({ view: 'profile' });
      else if (date) change({ showPopupCanceling: true });
      else leave();
    },

    stay: () => change({ showPopupCanceling: false }),

    closeError() {
      hideError();
      // Nobody can be seen here.
      if (!doctorDetail) leave();
    },
  };
}

export type Booking = ReturnType<typeof useCreateAppointment>;
