/*
 * Shows the patient's name and details, then the description of the problem, each only if the
 * appointment has it.
 */
import { View } from 'react-native';
import { Text } from '@/components/Text';
import { TypedText } from '@/components/TypedText';
import { PatientLine } from '@/features/appointments/shared/PatientLine';
import { fullName } from '@/foundation/format/fullName';
import { t } from '@/foundation/i18n';
import type { AppointmentDTO } from '@/records';

/** Who the patient is, and why they came. */
export const PatientFacts = ({
  appointment: { patient, problemDetails },
}: {
  /**
   * Either part may be missing, and with neither nothing is drawn. The double negation turns empty
   * text into false, since React Native can't render a bare string outside a Text.
   */
  appointment: AppointmentDTO;
}) => (
  <>
    {patient && (
      <View>
        <Text h2 bold left ternary>
          {fullName(patient)}
        </Text>
        <PatientLine {...patient} />
      </View>
    )}
    {!!problemDetails && (
      <View>
        <Text h4 left>
          {t('AppointmentWizardDetails:problemDescription')}
        </Text>
        <TypedText bold text={problemDetails} />
      </View>
    )}
  </>
);
