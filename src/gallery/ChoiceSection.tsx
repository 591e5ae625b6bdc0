/*
 * Shows checkboxes, radio buttons and switches in their normal, chosen, disabled and faulty
 * states. The checkboxes get at most an initial value and no change handler, while the pair of
 * radio buttons and the first switch read their value from the state here.
 */
import { useState } from 'react';
import { Block } from '@/components/Block';
import { Checkbox } from '@/components/Checkbox';
import { Radio } from '@/components/Radio';
import { Switch } from '@/components/Switch';
import { t } from '@/foundation/i18n';
import { Panel } from './Panel';
import { Row } from './Row';
import { Section } from './Section';

/**
 * `as const` gives the union type of the state below and lets `registerDetails:${gender}` be typed
 * as exact translation keys.
 */
const GENDERS = ['female', 'male'] as const;
/**
 * Takes away the checkbox's bottom margin, since the panel already sets a gap between its
 * children.
 */
const tight = { marginBottom: 0 };

export function ChoiceSection() {
  // One value for both radio buttons: `checkValue` compares each with it, so exactly one is
  // checked.
  const [chosen, setChosen] = useState<(typeof GENDERS)[number]>('female');
  // Belongs to the first switch alone; the second has a fixed `false` and is disabled.
  const [on, setOn] = useState(true);
  const onGoing = t('healthRecords:onGoing');
  return (
    <Section title="Checkbox, Radio, Switch">
      <Panel>
        <Row>
          <Checkbox label={onGoing} initialValue mainContainerStyle={tight} />
          <Checkbox label={t('doctorFilter:video')} mainContainerStyle={tight} />
        </Row>
        <Row>
          <Checkbox label="5" starIcon mainContainerStyle={tight} />
          <Checkbox label={t('doctorFilter:audio')} disabled mainContainerStyle={tight} />
        </Row>
        <Checkbox
          label={t('loginScreen:rememberMe')}
          error={t('settingsScreen:fixErrorFirst')}
          mainContainerStyle={tight}
        />
        <Row>
          {GENDERS.map((gender) => (
            <Radio
              key={gender}
              label={t(`registerDetails:${gender}`)}
              checkValue={gender === chosen}
              disabled={gender !== chosen}
              onChange={() => setChosen(gender)}
            />
          ))}
        </Row>
        <Radio label={t('doctorFilter:chat')} valueChecked BtnDisabled flexDirection="row-reverse" />
        <Block row space="evenly">
          <Switch aria-label={t('settingsScreen:pushNotification')} value={on} onValueChange={setOn} />
          <Switch aria-label={t('settingsScreen:emailNotification')} value={false} disabled />
        </Block>
      </Panel>
    </Section>
  );
}
