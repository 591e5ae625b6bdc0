import { usablePage } from '@/foundation/api';
import { notSignedIn } from '@/foundation/request';
import { pagesOf } from '@/features/appointments/state/appointmentRequests';
import type { PatientRoomStay } from '@/records';
import { askForStay } from './askForStay';
import { pendingLeaves } from './pendingLeaves';
import { openStay } from './stayRecord';

const readToday = pagesOf('isTodayAndChatOnly');

/** Looks through today's appointments for a place that another of the patient's phones has taken. */
export async function findStay(): Promise<PatientRoomStay | undefined> {
  const [today, pending] = await Promise.all([readToday().then(usablePage), pendingLeaves.read()]);
  if (today === notSignedIn) return;
  for (const { doctor, status } of today.content) {
    if (!doctor) continue;
    const channelName = `presence-${doctor.id}` as const;
    const isGivenUp = pending.some(({ data }) => data.channel_name === channelName);
    if (isGivenUp || !openStay({ channelName, status } as Partial<PatientRoomStay>)) continue;
    const stay = openStay(await askForStay(channelName));
    if (stay) return stay;
  }
}
