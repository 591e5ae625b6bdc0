/*
 * Checks what a patient sees in the call bar for booked and instant appointments, and what the
 * rejoin button does. `show` renders the bar with fixed props, apart from the status, the end time
 * and the id.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { convertToUTC } from '@/foundation/format/dates';
import { t } from '@/foundation/i18n';
import type { AppointmentStatus } from '@/records';
import { PatientEncounterControls } from './PatientEncounterControls';

/**
 * All cases share these mocks, and the exact lists of calls below count on their being emptied
 * between cases.
 */
const reset = jest.fn();
const terminateSession = jest.fn();
/**
 * A negative number gives a time that has passed.
 */
const inMinutes = (minutes: number) => convertToUTC(new Date(Date.now() + minutes * 60_000));

const show = (status: AppointmentStatus, endTime: string, appointmentId = 7) =>
  render(
    <PatientEncounterControls
      navigation={{ reset }}
      appointmentId={appointmentId}
      setLeaveCallModalVisibility={() => {}}
      terminateSession={terminateSession}
      publishVideo
      toggleVideo={() => {}}
      publishAudio
      toggleAudio={() => {}}
      encounterData={{
        appointmentDetails: { appointmentId, status, endTime },
        encounterDetails: null,
        chatMessages: [],
      }}
      isLoading={false}
    />,
  );

// Five minutes may already show as 04 by the time the text is read, so the pattern takes 04 and
// 05. Status 105 stands for an instant appointment, whose bar must hold no text at all.
test.each([
  [1, 5, /^00 : 0[45] : /],
  [1, -5, t('encounterScr:timeEnded')],
  [105, 5, ''],
] as const)('with status %d and %d minutes left the bar says "%s"', (status, minutes, words) => {
  show(status, inMinutes(minutes));
  if (words) screen.getByText(words);
  else expect(screen.queryAllByText(/./)).toEqual([]);
});

test.each([
  [7, [[true]]],
  [0, []],
])(
  'the button to rejoin appointment %d first ends the session, unless the id is 0',
  (appointmentId, ended) => {
    show(1, inMinutes(5), appointmentId);
    fireEvent.press(screen.getByRole('button', { name: t('encounterScr:rejoinEncounter') }));
    expect(terminateSession.mock.calls).toEqual(ended);
    const routes = [{ name: 'EncounterRejoin', params: { appointmentId } }];
    expect(reset.mock.calls).toEqual([[{ index: 0, routes }]]);
  },
);
