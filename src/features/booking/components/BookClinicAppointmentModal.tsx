import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Header } from '@/components/Header';
import { Illustration } from '@/components/Illustration';
import { Radio } from '@/components/Radio';
import { Text } from '@/components/Text';
import { useFocusOnPage } from '@/components/useFocusOnPage';
import { useStepsOnBack } from '@/components/useStepsOnBack';
import { callClinic } from '@/features/clinics/shared/callClinic';
import { entryName } from '@/features/clinics/shared/clinicTexts';
import { fullName } from '@/foundation/format/fullName';
import { leftToRight } from '@/foundation/format/leftToRight';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { COLORS, SIZES } from '@/foundation/theme';
import { logEvent } from '@/platform/analytics';
import type { ClinicId, DoctorDTO } from '@/records';
import { stepStyles } from './styles';

interface ClinicPhoneEntry {
  id: ClinicId;
  clinicNameEn?: string;
  clinicNameAr?: string;
  phoneNumber?: string;
}

interface BookClinicAppointmentModalProps {
  phoneArray: ClinicPhoneEntry[];
  data: DoctorDTO;
  onBack: () => void;
}

/** Shown in place of the wizard if the clinic takes bookings by telephone only. */
export function BookClinicAppointmentModal({ phoneArray, data, onBack }: BookClinicAppointmentModalProps) {
  const navigation = useNavigation<Navigation>();
  const [chosenId, setChosenId] = useState<ClinicId>();
  const chosen = phoneArray.find(({ id }) => id === chosenId);
  useStepsOnBack({ stepBack: onBack });
  useFocusOnPage('call');

  function call() {
    if (!chosen?.phoneNumber) return;
    const clinic = { clinicId: chosen.id, clinicName: chosen.clinicNameEn ?? '' };
    logEvent('doctor_call_now', { doctorId: data.id, doctorName: fullName(data), ...clinic });
    void callClinic(chosen.phoneNumber);
  }

  // The number is in the footer, so that a small phone shows it together with the button.
  const footer = (
    <Block style={[stepStyles.group, styles.footer]}>
      {chosen && (
        <Text h4 center>
          {t(chosen.phoneNumber ? 'AppointmentsScreen:bookClinicMsg2' : 'AppointmentWizard:noClinicPhone')}
        </Text>
      )}
      {!!chosen?.phoneNumber && (
        <Block style={styles.numberBox}>
          <Text h2 bold center ternary selectable>
            {leftToRight(chosen.phoneNumber)}
          </Text>
        </Block>
      )}
      <Button
        main
        green
        text={t('AppointmentDetails:CallNow')}
        disabled={!chosen?.phoneNumber}
        onPress={call}
      />
    </Block>
  );

  return (
    <>
      <Header
        back
        title={t('AppointmentsScreen:BookingNotAvailble')}
        navigation={navigation}
        onPress={onBack}
      />
      <GlobalWrapper scroll style={styles.page} footer={footer}>
        <Block middle style={stepStyles.group}>
          <Illustration name="callWarning" width={140} />
          <Text h3 center>
            {t('AppointmentsScreen:bookClinicMsg')}
          </Text>
        </Block>
        <Block
          role="radiogroup"
          aria-label={t('AppointmentDetails:selectClinic')}
          style={[stepStyles.card, styles.clinics]}
        >
          <Text h4 bold left ternary>{`${t('AppointmentDetails:selectClinic')}:`}</Text>
          {phoneArray.map((clinic) => (
            <Radio
              key={clinic.id}
              label={entryName(clinic)}
              checkValue={clinic === chosen}
              onChange={() => setChosenId(clinic.id)}
            />
          ))}
        </Block>
      </GlobalWrapper>
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE, paddingTop: 0, paddingBottom: SIZES.BASE / 2 },
  clinics: { paddingBottom: SIZES.BASE / 4 },
  // Keeps the button clear of the red disc that rises out of the tab bar.
  footer: { paddingBottom: SIZES.BASE * 1.25 },
  numberBox: { padding: SIZES.BASE / 2, borderRadius: SIZES.CARD_ROUNDED, backgroundColor: COLORS.TERNARY },
});
