/*
 * Presses the camera and microphone buttons of the call controls in the component gallery, and
 * checks that the button then offers the opposite action.
 */
import { journey } from './support/journey';

journey("the gallery's bars of call controls switch camera and microphone", async ({ openPhone }) => {
  const phone = await openPhone({ query: '&components' });
  const bars = phone.page.getByRole('region', { name: 'EncounterControls' });
  await bars.getByText(phone.t('encounterScr:timeEnded')).waitFor();
  for (const [on, off] of [
    ['videoCall:cameraOff', 'videoCall:cameraOn'],
    ['videoCall:mute', 'videoCall:unmute'],
  ] as const) {
    // Without `exact`, a label would also match longer labels that contain it.
    await bars
      .getByRole('button', { name: phone.t(on), exact: true })
      .first()
      .click();
    await bars
      .getByRole('button', { name: phone.t(off), exact: true })
      .first()
      .waitFor();
  }
  await phone.screenshot('encounter-controls');
});
