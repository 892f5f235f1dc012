import { AxiosError } from 'axios';

import { AppointmentService } from '@/data/api/services';
import type { ListedSalon } from '@/data/records/salon';
import * as appointment from '@/data/requests/appointment';
import { getTressarys, setPreferredLocation } from '@/data/requests/salon';
import { configureStore } from '@/data/store/configureStore';

const salon = (_id: number, name: string) => ({ _id, name }) as ListedSalon;

it('keeps the chosen salon up to date, also when a list leaves it out', () => {
  const { store } = configureStore();
  const preferred = () => store.getState().tressary.preferredLocation?.name;
  store.dispatch(setPreferredLocation(salon(2, 'Old name')));
  store.dispatch(getTressarys.success({ East: [salon(1, 'One')], West: [salon(2, 'New name')] }));
  expect(preferred()).toBe('New name');
  store.dispatch(getTressarys.success({ East: [salon(1, 'One')] }));
  expect(preferred()).toBe('New name');
});

describe('an appointment', () => {
  const answer = (data: unknown) => async () => ({ data }) as any;

  it('counts as failed when the back end has nothing to say of it', async () => {
    const { store } = configureStore();
    jest.spyOn(AppointmentService, 'getAppointmentById').mockImplementation(answer({ appointment: null }));
    await store.dispatch(appointment.getAppointmentById({ appointmentId: 7 }));
    expect(store.getState().statusReducer.GET_APPOINTMENT_BY_ID).toEqual({
      status: 'ERROR',
      error: 'Failed to get appointment data. Please try again',
    });
  });

  it.each([
    ['canceled', answer({}), []],
    ['not canceled', () => Promise.reject(new AxiosError('Network Error')), [7]],
  ])('%s: its closed toast', async (_, call, closedToasts) => {
    const { store } = configureStore();
    jest.spyOn(AppointmentService, 'cancelAppointment').mockImplementation(call);
    store.dispatch(appointment.setNoToastAppointments(7));
    store.dispatch(appointment.setNoToastAppointments(7));
    store.dispatch(appointment.appointmentReset());
    await store.dispatch(appointment.cancelAppointment({ reservationId: 7, reason: '' }));
    expect(store.getState().appointment.noToastApptIds).toEqual(closedToasts);
  });
});
