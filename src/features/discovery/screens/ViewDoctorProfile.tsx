/*
 * Shows a doctor's page in stages, as more of the record becomes known. With no profile there is
 * only a spinner or an error. With the profile from the pressed card, the header and `About` show
 * at once, and the certifications and reviews follow when `reviews` arrives. A failure after that
 * first stage adds a retry row and leaves the rest in place.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { Error } from '@/components/Error';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Loading } from '@/components/Loading';
import { RetryRow } from '@/components/RetryRow';
import { ScrollArea } from '@/components/ScrollArea';
import { ModeIcons } from '@/components/ModeIcons';
import { Text } from '@/components/Text';
import { fullName } from '@/foundation/format/fullName';
import { card, SIZES } from '@/foundation/theme';
import type { DoctorDTO, DoctorReview } from '@/records';
import { About, Certifications, Reviews } from '../components/doctorPageSections';
import { DoctorStanding } from '../components/DoctorStanding';

interface ViewDoctorProfileProps {
  state: {
    /** Until the server has answered, this is the record from the card that was pressed. */
    profile?: DoctorDTO;
    /** Absent until the server has answered. */
    reviews?: DoctorReview[];
    /**
     * May be true while `profile` is present, since the card's record outlives a failed read.
     */
    failed: boolean;
    /**
     * Shows a fixed set of icons (phone, video and chat) that is not taken from the doctor's
     * record.
     */
    showModes: boolean;
  };
  fetchDoctorProfileLoading: boolean;
  actions: { retry: () => void };
}

export function ViewDoctorProfile({ state, fetchDoctorProfileLoading, actions }: ViewDoctorProfileProps) {
  const { profile, reviews, failed, showModes } = state;
  // Past this point `profile` is defined, and the header and sections rely on that.
  if (!profile)
    return <GlobalWrapper>{failed ? <Error onRefresh={actions.retry} /> : <Loading />}</GlobalWrapper>;

  // The header stands outside the `ScrollArea`, so it stays in place while the sections scroll. An
  // empty `reviews` array still counts as an answer, because only its absence keeps the later
  // sections back.
  return (
    <GlobalWrapper style={styles.page}>
      <View style={styles.header}>
        <Avatar name={fullName(profile)} uri={profile.user?.imageUrl} />
        <View style={styles.who}>
          <Text h2 bold ternary left role="heading" numberOfLines={3}>
            {fullName(profile)}
          </Text>
          <DoctorStanding doctor={profile} />
        </View>
        {showModes && <ModeIcons modes={['phone', 'video', 'chat']} />}
      </View>

      <ScrollArea contentContainerStyle={styles.sections}>
        {failed && <RetryRow onRetry={actions.retry} />}
        <About doctor={profile} />
        {reviews ? (
          <>
            <Certifications certifications={profile.certifications} />
            <Reviews reviews={reviews} />
          </>
        ) : (
          fetchDoctorProfileLoading && <Loading />
        )}
      </ScrollArea>
    </GlobalWrapper>
  );
}

/**
 * The page gives up its padding so that the scroll area reaches the screen's edges; the header and
 * the sections set their own.
 */
const styles = StyleSheet.create({
  page: { gap: SIZES.BASE, padding: 0 },
  header: {
    ...card,
    marginHorizontal: SIZES.BASE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.BASE * 0.75,
  },
  who: { flex: 1, gap: 2 },
  sections: { flexGrow: 1, gap: SIZES.BASE, padding: SIZES.BASE, paddingTop: 0 },
});
