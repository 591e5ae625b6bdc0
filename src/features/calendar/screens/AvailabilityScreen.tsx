/*
 * Lists the doctor's availabilities and lets him refresh or delete them. The list comes from
 * `useCalendar`, while refreshing and deleting are sent through `useWrite` and show their failures
 * by `ownFailureText`. A doctor without availabilities is offered a button that leads to the
 * calendar.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GlobalWrapper } from '@/components/GlobalWrapper';
import { Loaded } from '@/components/Loaded';
import { LoadingAnimation } from '@/components/LoadingAnimation';
import { NoDataFound } from '@/components/NoDataFound';
import { useJustChanged } from '@/components/useJustChanged';
import { ownFailureText } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import type { ScreenProps } from '@/foundation/routes';
import { SIZES } from '@/foundation/theme';
import { useWrite } from '@/store/useWrite';
import { useCalendar } from '../hooks/useCalendar';
import { deleteAvailability } from '../state/availabilityWrites';
import { onlyAvailabilities } from '../state/doctorCalendar';
import { AvailabilityList } from './AvailabilityList';

export function AvailabilityScreen({ navigation }: ScreenProps<'Availability'>) {
  const calendar = useCalendar({ when: 'focused' });
  const refresh = useWrite(onlyAvailabilities, { errorText: ownFailureText });
  const remove = useWrite(deleteAvailability, { errorText: ownFailureText });
  // Watches the length and not the array, so a reload that brings equally many windows does not
  // lock the buttons.
  const hasJustMoved = useJustChanged(calendar.data?.doctorAvailabilities?.length);
  // Never cleared: it marks a card only while `remove.busy` holds, so an old id does no harm after
  // the deletion has ended.
  const [pressedId, setPressedId] = useState<number>();

  function deleteWindow(availabilityId: number) {
    setPressedId(availabilityId);
    remove.send(availabilityId);
  }

  const empty = (
    <NoDataFound
      noDataImage
      button
      buttonText={t('Calendar:addAvailability')}
      onPress={() => navigation.navigate('Calendar')}
    />
  );
  // A running refresh hides the list that is already loaded, so `Loaded` gets null as if nothing
  // had been read yet. An empty list is not null and passes through as it is.
  const shown = refresh.busy ? null : (calendar.data?.doctorAvailabilities ?? null);
  return (
    <GlobalWrapper style={styles.page}>
      <Loaded read={{ ...calendar, data: shown }} skeleton={<LoadingAnimation />} empty={empty}>
        {(availabilities) => (
          <AvailabilityList
            availabilities={availabilities}
            deletingId={remove.busy ? pressedId : undefined}
            // A deleted card makes room for the next one, which a double tap would delete too.
            locked={remove.busy || calendar.loading || hasJustMoved}
            onRefresh={() => refresh.send()}
            onDelete={deleteWindow}
          />
        )}
      </Loaded>
    </GlobalWrapper>
  );
}

const styles = StyleSheet.create({ page: { gap: SIZES.BASE, paddingBottom: 0 } });
