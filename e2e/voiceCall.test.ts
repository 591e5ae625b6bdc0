import assert from 'node:assert/strict';
import type { TranslationKey } from '@/foundation/i18n/TranslationKey';
import type { HtiNumber } from '@/records';
import { demoAccounts } from '../backend/demoAccounts';
import { journey } from './support/journey';

const { doctor } = demoAccounts;
const colleague = { ...doctor, phone: '+218920000004' };

journey('a doctor calls a phone over the only voice line, and returns it', async ({ openPhone, api }) => {
  const phone = await openPhone({ query: '&components', as: doctor });
  const { page, t } = phone;
  const sheet = page.getByRole('dialog');
  const button = (key: TranslationKey) => sheet.getByRole('button', { name: t(key), exact: true });
  const call = button('AppointmentsScreen:call');
  const hangUp = button('AppointmentsScreen:endCall');
  const close = button('notificationsScr:close');

  await phone.button('VoiceCallModal').click();
  await phone.screenshot('voice-call');
  const number = sheet.getByRole('textbox');
  for (const [typed, told] of [
    ['', 'OnboardingWizard:required'],
    ['0912', 'OnboardingWizard:invalidPhone'],
    // In a browser the call is only simulated, and a number that ends in 1 is busy.
    ['٠٩١ ٢٣٤ ٥٦٧١', 'voiceCall:failed'],
    ['091 234 5678', 'voiceCall:confirmed'],
  ] as const) {
    await number.fill(typed);
    await call.click();
    await phone.see(told);
  }

  assert.deepEqual([await call.isDisabled(), await close.isDisabled()], [true, true]);
  await button('videoCall:mute').click();
  await button('videoCall:unmute').waitFor();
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
