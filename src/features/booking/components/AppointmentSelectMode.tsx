import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Checkbox } from '@/components/Checkbox';
import { Icon } from '@/components/Icon';
import { Notice } from '@/components/Notice';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { TourStep, useTourOnce } from '@/components/Tour';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { useShortfallAlert } from '../hooks/useShortfallAlert';
import type { ModeOfConsultation } from '../state/types';
import { stepStyles } from './styles';
import { tourStop } from './tourStop';

interface AppointmentSelectModeProps {
  modeOfConsultation: ModeOfConsultation;
  setModeOfConsultation: (mode: ModeOfConsultation) => void;
  isCombinedInsufficient: boolean | undefined;
  /** The chosen mode has no price, so it cannot be booked. */
  lacksFee?: boolean;
}

const MODES = [
  {
    field: 'video',
    icon: 'video',
    label: 'doctorFilter:video',
    info: 'SelectModeScreen:videoInfo',
    stop: 'Video',
  },
  {
    field: 'message',
    icon: 'chat',
    label: 'doctorFilter:chat',
    info: 'SelectModeScreen:messageInfo',
    stop: 'Messaging',
  },
] as const;

export function AppointmentSelectMode(props: AppointmentSelectModeProps) {
  const { modeOfConsultation: chosen, setModeOfConsultation, isCombinedInsufficient, lacksFee } = props;
  const [explained, setExplained] = useState<(typeof MODES)[number] | null>(null);
  useTourOnce('AppointmentSelectModeOverlay');
  useShortfallAlert(isCombinedInsufficient);

  return (
    <>
      <Text h3 left>
        {t('SelectModeScreen:modeLine')}
      </Text>
      <Block row style={styles.modes}>
        {MODES.map((mode, place) => (
          <TourStep
            key={mode.field}
            flex
            {...tourStop(mode.stop, place + 1)}
            style={[stepStyles.card, styles.mode, chosen[mode.field] && styles.taken]}
          >
            <Icon name={mode.icon} size={SIZES.ICON_LARGE} style={styles.icon} />
            <Checkbox
              label={t(mode.label)}
              checkValue={chosen[mode.field]}
              onChange={(on) => setModeOfConsultation({ ...chosen, [mode.field]: on })}
              mainContainerStyle={styles.choice}
              style={styles.target}
            />
            <Touchable
              role="button"
              aria-label={t('AppointmentWizard:moreAbout') + t(mode.label)}
              aria-expanded={explained === mode}
              onPress={() => setExplained(explained === mode ? null : mode)}
              style={styles.info}
            >
              <Icon name="info" color={COLORS.TEXT_PRIMARY} />
            </Touchable>
          </TourStep>
        ))}
      </Block>
      {explained && (
        <Block style={stepStyles.card}>
          <Text h4 left color={COLORS.PRIMARY}>
            {t(explained.info)}
          </Text>
        </Block>
      )}
      {lacksFee && <Notice text={t('AppointmentWizard:noMessagingFee')} />}
    </>
  );
}

const styles = StyleSheet.create({
  modes: { gap: SIZES.BASE },
  mode: { padding: 0, borderWidth: 2, borderColor: COLORS.WHITE },
  taken: { borderColor: COLORS.PRIMARY },
  // The checkbox's row fills the card and lies over the icon, so that the whole card is the target.
  icon: { position: 'absolute', top: SIZES.BASE * 2, alignSelf: 'center' },
  choice: { marginBottom: 0 },
  target: { justifyContent: 'center', paddingTop: SIZES.BASE * 5, paddingBottom: SIZES.BASE * 1.5 },
  info: {
    position: 'absolute',
    end: 0,
    width: SIZES.TOUCH_TARGET,
    height: SIZES.TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
