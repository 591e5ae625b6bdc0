/*
 * Shows the phone field three times: empty, partly filled with its error, and locked. The first
 * two keep their values here.
 */
import { useState } from 'react';
import { emptyPhone, phoneError, PhoneInput } from '@/components/PhoneInput';
import { t } from '@/foundation/i18n';
import { Section } from './Section';

/**
 * The three parts describe one number and must agree: the international form is the country's +218
 * followed by `text`.
 */
const LOCKED = { country: 'LY', text: '912345678', international: '+218912345678' };

export function PhoneSection() {
  const [first, setFirst] = useState(emptyPhone('LY'));
  // `text` comes after the spread, so '10' replaces the empty one. The error is worked out again
  // from this value on each render, so it follows the typing.
  const [second, setSecond] = useState({ ...emptyPhone('EG'), text: '10' });
  const label = t('settingsScreen:mobileNumber');
  return (
    <Section title="PhoneInput">
      <PhoneInput label={label} placeholder={label} value={first} onChange={setFirst} />
      <PhoneInput label={label} value={second} onChange={setSecond} error={phoneError(second)} />
      <PhoneInput label={label} value={LOCKED} onChange={() => {}} editable={false} />
    </Section>
  );
}
