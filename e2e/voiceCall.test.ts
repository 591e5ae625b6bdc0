import assert from 'node:assert/strict';
import type { HtiNumber } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { journey } from './support/journey';

const { doctor } = demoAccounts;
const colleague = { ...doctor, phone: '+218920000004' };

journey('a doctor calls a phone over the one line, and gives it back', async ({ openPhone, api }) => {
  const phone = await openPhone({ query: '&components', as: doctor });
  const { page, t } = phone;
  const call = phone.button(t('AppointmentsScreen:call'));
  const hangUp = phone.button(t('AppointmentsScreen:endCall'));
  const close = phone.button(t('notificationsScr:close'));

  await phone.button('VoiceCallModal').click();
  await phone.screenshot('voice-call');
  const number = page.getByRole('dialog').getByRole('textbox');
  for (const [typed, told] of [
    ['', 'OnboardingWizard:required'],
    ['0912', 'OnboardingWizard:invalidPhone'],
    // The stand-in is busy for a number that ends in 1.
    ['٠٩١ ٢٣٤ ٥٦٧١', 'voiceCall:failed'],
    ['091 234 5678', 'voiceCall:confirmed'],
  ] as const) {
    await number.fill(typed);
    await call.click();
    await phone.see(told);
  }

  assert.deepEqual([await call.isDisabled(), await close.isDisabled()], [true, true]);
  await phone.press('videoCall:mute');
  await phone.button(t('videoCall:unmute')).waitFor();
  await phone.screenshot('voice-call-confirmed');
  await hangUp.click();
  await phone.see('voiceCall:ended');
  await hangUp.waitFor({ state: 'detached' });

  const other = await openPhone({ query: '&components', as: colleague });
  await other.button('VoiceCallModal').click();
  await other.see('voiceCall:noNumber');

  const returned = page.waitForResponse(/setAvailableNumberAgain/);
  await close.click();
  await returned;
  assert.ok((await api<Partial<HtiNumber>>(colleague, 'GET', '/api/hti/getAvailableNumber')).id);
});
