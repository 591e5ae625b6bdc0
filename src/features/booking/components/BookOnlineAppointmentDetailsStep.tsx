import { useNavigation } from '@react-navigation/native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { Input } from '@/components/Input';
import { Radio } from '@/components/Radio';
import { Text } from '@/components/Text';
import { TourStep, useTourOnce } from '@/components/Tour';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import type { AppointmentType } from '@/records';
import { APPOINTMENT_TYPE_LABELS, APPOINTMENT_TYPES } from '@/features/appointments/shared/appointmentTypes';
import { stepStyles } from './styles';
import { tourStop } from './tourStop';

interface DetailsStepProps {
  selectedType: AppointmentType | null;
  setSelectedType: (type: AppointmentType) => void;
  problemDetails: string;
  setProblemDetails: (text: string) => void;
  /** The patient has written a health record for this booking. */
  holdSuccess: boolean;
  /** An instant appointment takes no health record. */
  isInstantAppointment?: boolean;
}

export function BookOnlineAppointmentDetailsStep(props: DetailsStepProps) {
  const { selectedType, setSelectedType, problemDetails, setProblemDetails } = props;
  const navigation = useNavigation<Navigation>();
  useTourOnce('AppointmentDetailsOverlay', 1000);
  const typeTitle = t('AppointmentWizardDetails:appointmentType');
  const problemTitle = t('AppointmentWizardDetails:problemDescription');

  return (
    <>
      <TourStep {...tourStop('Type', 1)} style={[stepStyles.group, stepStyles.tourRoom]}>
        <Text h3 bold left ternary>
          {typeTitle}
        </Text>
        <Block
          role="radiogroup"
          aria-label={typeTitle}
          style={[stepStyles.card, { paddingVertical: SIZES.BASE / 2 }]}
        >
          {APPOINTMENT_TYPES.map((type) => (
            <Radio
              key={type}
              label={t(APPOINTMENT_TYPE_LABELS[type])}
              checkValue={type === selectedType}
              disabled={type !== selectedType}
              onChange={() => setSelectedType(type)}
            />
          ))}
        </Block>
      </TourStep>
      <TourStep {...tourStop('Description', 2)} style={[stepStyles.group, stepStyles.tourRoom]}>
        <Text h3 bold left ternary>
          {problemTitle}
        </Text>
        <Input
          multiline
          height={SIZES.BASE * 10}
          accessibilityLabel={problemTitle}
          placeholder={t('AppointmentWizardDetails:descriptionExample')}
          value={problemDetails}
          onChangeText={setProblemDetails}
          wrapperStyle={{ marginBottom: 0 }}
        />
      </TourStep>
      <TourStep {...tourStop('Records', 3)}>
        {!props.isInstantAppointment && (
          <Button
            primary
            height={40}
            text={t(props.holdSuccess ? 'Menu:editGeneric' : 'Menu:addHealth')}
            onPress={() => navigation.navigate('AppointmentGeneric', { params: 'fromBook' })}
          />
        )}
      </TourStep>
    </>
  );
}
