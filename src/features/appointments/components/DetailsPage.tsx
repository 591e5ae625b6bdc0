import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Loaded } from '@/components/Loaded';
import { Shape, Skeleton } from '@/components/Skeleton';
import { Text } from '@/components/Text';
import { useScreenView } from '@/components/useScreenView';
import { card, SIZES } from '@/foundation/theme';
import type { AppointmentDTO, AppointmentId } from '@/records';
import type { Reading } from '@/store/useRead';
import { useAppointment } from '../shared/useAppointment';

interface DetailsPageProps {
  /** The route's parameters. A push about the open appointment sets them again, and it is read again. */
  params: { appointmentId: AppointmentId };
  /** Put the appointment's writes and dialogs in here: they start afresh when the page turns to another. */
  children: (appointment: AppointmentDTO, read: Reading<AppointmentDTO>) => ReactNode;
}

/** The frame of both roles' details. It reads the appointment again whenever the page comes back into view. */
export function DetailsPage({ params, children }: DetailsPageProps) {
  const { appointmentId } = params;
  const read = useAppointment(appointmentId, { when: 'focused', againAt: params });
  useScreenView('Appointment Details');
  return (
    <GlobalWrapper scroll onRefresh={read.reload} style={styles.page}>
      <Loaded read={read} skeleton={<DetailsSkeleton />}>
        {(appointment) => <Fragment key={appointmentId}>{children(appointment, read)}</Fragment>}
      </Loaded>
    </GlobalWrapper>
  );
}

interface DetailsHeaderProps {
  name: string;
  imageUrl?: string | null;
  /** Shown after the name. */
  remark?: string;
  secondLine?: string;
}

/** Shows with whom the appointment is. */
export const DetailsHeader = ({ name, imageUrl, remark, secondLine }: DetailsHeaderProps) => (
  <View style={styles.header}>
    <Avatar name={name} uri={imageUrl} size={56} />
    <View style={styles.names}>
      <Text h2 bold left ternary numberOfLines={2}>
        {[name, remark].filter(Boolean).join(' ')}
      </Text>
      {!!secondLine && (
        <Text h4 left>
          {secondLine}
        </Text>
      )}
    </View>
  </View>
);

export const DetailsCard = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>{children}</View>
);

const DetailsSkeleton = () => (
  <Skeleton style={styles.skeleton}>
    <View style={styles.header}>
      <Shape width={56} height={56} radius={28} />
      <Shape width={160} height={20} />
    </View>
    <View style={[styles.card, styles.skeleton]}>
      {Array.from({ length: 8 }, (_, row) => (
        <Shape key={row} width="100%" height={24} />
      ))}
    </View>
  </Skeleton>
);

const styles = StyleSheet.create({
  page: { gap: SIZES.BASE * 0.75, paddingBottom: SIZES.BASE * 2 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.BASE * 0.75,
    marginBottom: SIZES.BASE / 4,
  },
  names: { flex: 1 },
  card: { ...card, gap: SIZES.BASE * 0.75 },
  skeleton: { gap: SIZES.BASE },
});
