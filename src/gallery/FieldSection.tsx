/*
 * Shows text fields with a label, placeholder, icon, error, password, several lines or a fixed
 * value, then the fields for a date of birth and a time. Only the last two are bound to state
 * here; the other inputs get no change handler. The field with a white label stands on a dark
 * panel, where that label can be read.
 */
import { useState } from 'react';
import { DOBInput } from '@/components/DOBInput';
import { Icon } from '@/components/Icon';
import { Input } from '@/components/Input';
import { TimeField } from '@/components/TimeField';
import { t } from '@/foundation/i18n';
import { Panel } from './Panel';
import { Row } from './Row';
import { Section } from './Section';

export function FieldSection() {
  // Starts empty, as `time` does, to show the field before a choice; `onChange` then stores the
  // new value.
  const [DOB, setDOB] = useState('');
  const [time, setTime] = useState('');
  const firstName = t('settingsScreen:firstName');
  return (
    <Section title="Input, ErrorText, DOBInput, TimeField">
      <Row>
        <Input label={firstName} placeholder={firstName} />
        <Input label={t('doctorFilter:price')} defaultValue="45" right={<Icon name="wallet" />} />
      </Row>
      <Row>
        <Input label={t('settingsScreen:lastName')} error={t('settingsScreen:enterLname')} />
        <Input label={t('settingsScreen:age')} value="36" disable left={<Icon name="user" />} />
      </Row>
      <Input label={t('settingsScreen:password')} secureTextEntry password />
      <Input
        label={t('settingsScreen:biography')}
        placeholder={t('healthRecords:description')}
        multiline
        height={92}
      />
      <DOBInput DOB={DOB} onChange={setDOB} />
      <TimeField label={t('Calendar:startTime')} value={time} minuteInterval={30} onChange={setTime} />
      <Panel dark>
        <Input whiteLabel label={t('settingsScreen:mobileNumber')} keyboardType="number-pad" />
      </Panel>
    </Section>
  );
}
