/*
 * Feeds the control bars with made-up call data, so that they can be seen without a session. Both
 * kinds of bar share one `call` object, so switching the camera or the microphone in one bar
 * changes the others too.
 */
import { useState } from 'react';
import { Panel } from './Panel';
import { Section } from './Section';
import { EncounterControls } from '@/features/encounter/fixedNames/EncounterControls';
import { PatientEncounterControls } from '@/features/encounter/fixedNames/PatientEncounterControls';
import { now } from '@/foundation/clock';
import { convertToUTC } from '@/foundation/format/dates';

/**
 * In milliseconds: 30 * 60,000 = 1,800,000.
 */
const HALF_AN_HOUR = 30 * 60_000;
const appointmentId = 1001;

/** The control bars of a video call, without the call itself, on a ground as dark as a call's. */
export function EncounterControlsSection() {
  const [publishVideo, setPublishVideo] = useState(true);
  const [publishAudio, setPublishAudio] = useState(true);
  // The function runs on the first render only. Computed on each render, the end would move
  // further away with every toggle.
  const [endTime] = useState(() => convertToUTC(new Date(now() + HALF_AN_HOUR)));
  const call = {
    navigation: { reset() {} },
    appointmentId,
    // This and `terminateSession` do nothing, as there is no call to leave.
    setLeaveCallModalVisibility() {},
    terminateSession() {},
    publishVideo,
    toggleVideo: () => setPublishVideo(!publishVideo),
    publishAudio,
    toggleAudio: () => setPublishAudio(!publishAudio),
  };
  // Only the end time differs between the two patient bars: one ends half an hour after the
  // section opened, the other at a fixed time.
  const dataEndingAt = (end: string) => ({
    appointmentDetails: { appointmentId, status: 1 as const, endTime: end },
    encounterDetails: null,
    chatMessages: [],
  });
  return (
    <Section title="EncounterControls">
      <Panel dark>
        <PatientEncounterControls {...call} encounterData={dataEndingAt(endTime)} isLoading={false} />
        <PatientEncounterControls
          {...call}
          encounterData={dataEndingAt('01-01-2024 10:00:00')}
          isLoading={false}
        />
        <EncounterControls {...call} setPatientCardModal={() => {}} />
      </Panel>
    </Section>
  );
}
