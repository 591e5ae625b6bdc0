import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Block } from '@/components/Block';
import { Illustration } from '@/components/Illustration';
import { LiveText } from '@/components/LiveText';
import { Notice } from '@/components/Notice';
import { Text } from '@/components/Text';
import { TypedText } from '@/components/TypedText';
import { useSpoken } from '@/components/useSpoken';
import { t } from '@/foundation/i18n';
import { card, SIZES } from '@/foundation/theme';
import { reasonOfEnd } from '../shared/endOfStay';
import { isOver, type PatientStay } from '../state/patientStay';

/** Shows the patient's number in the line or, once the stay is over, why it has ended. */
export function PlaceInLine({ stay }: { stay: PatientStay }) {
  const { stage, myNumber, isConnected, isDoctorAway, question } = stay;
  // In a low window the picture is small: the complaint and its buttons matter more.
  const isLow = useWindowDimensions().height < 700;
  const start = t('AppointmentsScreen:youAre');
  const end = t('AppointmentsScreen:intheline');
  // Only a decline is spoken here: why a room was closed is said by a dialog over the page.
  useSpoken(stage === 'declined' ? reasonOfEnd(stay) : '');
  return (
    <Block style={styles.card}>
      {!isOver(stage) && (
        <>
          <LiveText h2 ternary center text={myNumber > 0 ? `${start} ${myNumber} ${end}` : ''}>
            {`${start}  `}
            <Text h1 bold ternary>
              {myNumber}
            </Text>
            {`  ${end}`}
          </LiveText>
          <Text h4 center>
            {t('AppointmentsScreen:waitingRoomMsg')}
          </Text>
        </>
      )}
      {!isConnected && <Notice text={t('AppointmentDetails:conectivityIssue')} />}
      {isConnected && isDoctorAway && !isOver(stage) && question !== 'ended' && (
        <Notice text={t('AppointmentsScreen:doctorAway')} />
      )}
      <Block center>
        <Illustration name="waitingRoom" width={isLow ? 80 : 200} height={isLow ? 80 : 205} />
      </Block>
      {/* Above the picture, the toast about a decline would cover the reason. */}
      {isOver(stage) && (
        <View role="status">
          <TypedText h3 center left={false} text={reasonOfEnd(stay)} />
        </View>
      )}
    </Block>
  );
}

const styles = StyleSheet.create({ card: { ...card, gap: SIZES.BASE / 2 } });
