import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { ErrorText } from '@/components/ErrorText';
import { IconButton } from '@/components/IconButton';
import { Input } from '@/components/Input';
import { Text } from '@/components/Text';
import { TypedText } from '@/components/TypedText';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { WaitingRoomBundle } from '../hooks/useWaitingRoom';

/** The complaint that the doctor reads before the call. */
export function ProblemEditor({ state, actions }: WaitingRoomBundle) {
  const {
    newProblemDetails,
    descriptionErr,
    isEditDesc,
    isLoadingChangeProblemDescription: isSaving,
  } = state;
  const title = t('AppointmentDetails:problemDes');
  return (
    <Block style={styles.group}>
      <Block row middle space="between">
        <Text h3 bold left ternary role="heading">
          {title}
        </Text>
        <IconButton
          name="pencil"
          color={COLORS.PRIMARY}
          label={t('AppointmentDetails:editDes')}
          onPress={() => actions.setIsEditDesc(!isEditDesc)}
          style={styles.pencil}
        />
      </Block>
      {isEditDesc ? (
        <Input
          multiline
          height={SIZES.BASE * 8}
          accessibilityLabel={title}
          value={newProblemDetails}
          onChangeText={actions.setNewProblemDetails}
          error={descriptionErr}
          wrapperStyle={styles.field}
        />
      ) : (
        <>
          <Block style={styles.text}>
            <TypedText text={newProblemDetails} />
          </Block>
          <ErrorText error={descriptionErr} about={title} />
        </>
      )}
      {isEditDesc && (
        <Block row space="between" style={styles.buttons}>
          <Button
            white
            text={t('AppointmentDetails:cancel')}
            disabled={isSaving}
            onPress={actions.cancelEdit}
            width="45%"
          />
          <Button
            primary
            text={t('AppointmentDetails:update')}
            loading={isSaving}
            disabled={isSaving || newProblemDetails === state.problemDetails || !!descriptionErr}
            onPress={actions.handleProblemDetailsEdit}
            width="45%"
          />
        </Block>
      )}
    </Block>
  );
}

const styles = StyleSheet.create({
  group: { gap: SIZES.BASE / 4 },
  // The button is wider than its icon, which lines up with the page's edge.
  pencil: { marginEnd: -SIZES.BASE * 0.75 },
  field: { marginBottom: 0 },
  text: {
    minHeight: SIZES.BASE * 8,
    padding: SIZES.BASE,
    borderRadius: SIZES.INPUT_BORDER_RADIUS,
    backgroundColor: COLORS.WHITE,
  },
  buttons: { marginTop: SIZES.BASE / 2 },
});
