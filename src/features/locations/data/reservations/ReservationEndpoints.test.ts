import { openApp } from '../../../../../test/openApp';
import { ReservationEndpoints } from './ReservationEndpoints';

test('a reservation counts as cancelled also where the request came twice', async () => {
  const app = await openApp();
  await app.holdToken();
  const { reservation } = await app.sdk.reservations().createReservation({ payload: { evseId: 400_101 } });
  const cancel = () =>
    app.store.dispatch(ReservationEndpoints.endpoints.deleteReservation.initiate(Number(reservation.id)));

  await app.control.intervene({ verb: 'DELETE', path: '/app/reservations/{id}', status: 422 });
  expect((await cancel()).error).toBeDefined();

  await app.sdk.reservations().deleteReservation({ reservation_id: Number(reservation.id) });
  expect((await cancel()).error).toBeUndefined();
  await app.close();
});
