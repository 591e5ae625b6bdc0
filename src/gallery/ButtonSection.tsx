/*
 * Lays out sample buttons, from full width down to small round ones, so that their variants can be
 * compared side by side. None of them has a press handler, so a press triggers no action of this
 * section. The outlined samples of `Button` stand on a `Panel`, the white one on a dark panel that
 * makes it visible.
 */
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { RoundButton } from '@/components/RoundButton';
import { t } from '@/foundation/i18n';
import { COLORS } from '@/foundation/theme';
import { Panel } from './Panel';
import { Row } from './Row';
import { Section } from './Section';

/**
 * The loading samples are also `disabled`: the two props are passed separately here, and each
 * loading sample sets both.
 */
export function ButtonSection() {
  // One label for the normal, loading, disabled, outlined and small samples, so that they differ
  // in look and not in the length of their text.
  const save = t('settingsScreen:save');
  const cancel = t('settingsScreen:cancel');
  // Serves both as visible text and as the `aria-label` of two round buttons, which show only an
  // icon or a loading state and so have no text of their own to be read out.
  const join = t('doctorCard:join');
  return (
    <Section title="Button, RoundButton">
      <Button main primary text={save} />
      <Row>
        <Button primary shadow text={save} />
        <Button secondary text={t('loginScreen:login')} />
      </Row>
      <Row>
        <Button primary loading disabled text={save} />
        <Button primary disabled text={save} />
      </Row>
      <Row>
        <Button white text={cancel} />
        <Button white loading disabled text={cancel} />
      </Row>
      <Row>
        <Button green text={join} left={<Icon name="video" color={COLORS.TEXT_TERNARY} />} />
        <Button red text={cancel} />
      </Row>
      <Row>
        <Button ternary text={t('landingScreen:caringForYou')} textStyle={{ color: COLORS.TEXT_TERNARY }} />
        <Button primary soonIcon text={t('doctorFilter:chat')} />
      </Row>
      <Panel>
        <Row>
          <Button primary outline text={save} />
          <Button secondary outline loading disabled text={save} />
        </Row>
        <Row>
          <Button primary small text={save} />
          <Button red small outline text={cancel} />
        </Row>
      </Panel>
      <Panel dark>
        <Button white outline text={cancel} />
      </Panel>
      <Block row middle style={{ flexWrap: 'wrap' }}>
        <RoundButton
          onlyIcon
          outline
          shadowless
          color="white"
          aria-label={join}
          icon={<Icon name="phone" />}
        />
        <RoundButton
          onlyIcon
          round
          color="red"
          aria-label={cancel}
          icon={<Icon name="hangUp" color={COLORS.WHITE} />}
        />
        <RoundButton onlyIcon round loading disabled color="primary" aria-label={join} />
        <RoundButton round color="secondary" icon={<Icon name="video" color={COLORS.WHITE} />}>
          {join}
        </RoundButton>
        <RoundButton size="small" shadowless disabled color="primary">
          {save}
        </RoundButton>
      </Block>
    </Section>
  );
}
