import { StyleSheet } from 'react-native';
import { Block } from '@/components/Block';
import { Button } from '@/components/Button';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { RefreshPlace } from '@/components/RefreshControl';
import { StatusDot } from '@/components/StatusDot';
import { Text } from '@/components/Text';
import { TypedText } from '@/components/TypedText';
import { UntakenText } from '@/components/UntakenText';
import { useFocusOnPage } from '@/components/useFocusOnPage';
import { getAppointmentStatus, getAppointmentStatusColor } from '@/features/appointments/shared/statusLabels';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import { CallInView } from '../components/CallInView';
import { PlaceInLine } from '../components/PlaceInLine';
import { ProblemEditor } from '../components/ProblemEditor';
import type { WaitingRoomBundle } from '../hooks/useWaitingRoom';
import { isOver } from '../state/patientStay';

/** The patient's place in line until the doctor calls. */
export function WaitingRoom({ state, actions }: WaitingRoomBundle) {
  const { stage, record } = state.stay;
  useFocusOnPage(state.isJoined);
  if (state.isElsewhere || stage === 'none' || stage === 'held' || stage === 'entering')
    return <LoadingAnimation />;
  if (state.isJoined)
    return <CallInView onBack={() => actions.setIsJoined(false)} onJoin={actions.handleJoinEncounter} />;

  const isBusy = state.isLeaving || state.isLoadingChangeProblemDescription;
  return (
    <GlobalWrapper
      scroll
      isRefresh
      onRefresh={actions.refresh}
      style={styles.page}
      footer={
        <Block row space={stage === 'calledIn' ? 'between' : 'evenly'}>
          <Button
            red
            text={t('AppointmentDetails:leaveRoom')}
            loading={state.isLeaving}
            disabled={isBusy}
            onPress={actions.askToLeave}
            width="48%"
            height={SIZES.BASE * 3}
          />
          {stage === 'calledIn' && (
            <Button
              primary
              text={t('AppointmentWizard:next')}
              onPress={() => actions.setIsJoined(true)}
              width="48%"
              height={SIZES.BASE * 3}
            />
          )}
        </Block>
      }
    >
      <PlaceInLine stay={state.stay} />
      {!isOver(stage) ? (
        <ProblemEditor state={state} actions={actions} />
      ) : (
        state.isProblemTyped && (
          <UntakenText onDiscard={actions.cancelEdit}>
            <TypedText selectable text={state.newProblemDetails} />
          </UntakenText>
        )
      )}
      <Block row style={styles.status}>
        <Text h4 bold ternary>
          {t('AppointmentDetails:appointmentStatus')}
        </Text>
        <StatusDot
          small
          live
          color={getAppointmentStatusColor(record?.status)}
          label={getAppointmentStatus(record?.status)}
        />
        <Block style={styles.refresh}>
          <RefreshPlace />
        </Block>
      </Block>
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE },
  status: { alignItems: 'center', gap: SIZES.BASE / 2 },
  // The button is higher than the row, and may reach into the gaps around it.
  refresh: { marginStart: 'auto', marginVertical: -SIZES.BASE / 2 },
});
