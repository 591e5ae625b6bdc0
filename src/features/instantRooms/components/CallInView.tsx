import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Illustration } from '@/components/Illustration';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';

interface CallInViewProps {
  onBack: () => void;
  onJoin: () => void;
}

/** Tells the patient that the doctor is ready, and leads to the call. */
export function CallInView({ onBack, onJoin }: CallInViewProps) {
  return (
    <GlobalWrapper
      scroll
      footer={
        <Block row space="between">
          <Button
            white
            text={t('AppointmentWizard:back')}
            onPress={onBack}
            width="48%"
            height={SIZES.BASE * 3}
          />
          <Button
            text={t('AppointmentsScreen:joinConsultation')}
            green
            onPress={onJoin}
            width="48%"
            height={SIZES.BASE * 3}
          />
        </Block>
      }
    >
      <Block flex middle center style={styles.picture}>
        <Illustration name="callIn" width={280} />
      </Block>
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({ picture: { minHeight: 280 } });
