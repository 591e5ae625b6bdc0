import { act, renderHook } from '@testing-library/react-native';
import { convertToUTC } from '@/foundation/format/dates';
import type { AppointmentDTO } from '@/records';
import { canPatientCancel } from '../shared/appointmentRules';
import { useActionDialog } from './useActionDialog';

test('a dialog is closed by a change of its appointment, not by the clock', () => {
  jest.useFakeTimers();
  const startTime = convertToUTC(new Date(Date.now() + 11 * 60_000));
  const endTime = convertToUTC(new Date(Date.now() + 41 * 60_000));
  const visit = { status: 1, paymentStatus: 1, startTime, endTime, videoMode: true } as AppointmentDTO;
  const { result, rerender } = renderHook(
    (appointment: AppointmentDTO) => useActionDialog(appointment, { cancel: canPatientCancel }),
    { initialProps: visit },
  );
  act(() => result.current.openDialog('cancel'));
  jest.advanceTimersByTime(5 * 60_000);
  rerender({ ...visit });
  expect([canPatientCancel(visit, Date.now()), result.current.dialog]).toEqual([false, 'cancel']);
  rerender({ ...visit, status: 3 });
  expect(result.current.dialog).toBeUndefined();
  jest.useRealTimers();
});
