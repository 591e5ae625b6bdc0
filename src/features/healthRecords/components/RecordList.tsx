/*
 * Lists the records of one kind and leads to adding, editing and deleting them. The hook
 * useRecords supplies the data and says whether the user is the owner and whether a change is
 * under way, and these two flags decide which buttons appear. The only state held here is the id
 * of the record that the user wants to delete. Setting it opens the dialog, clearing it closes the
 * dialog.
 */
import { useNavigation } from '@react-navigation/native';
import { useState, type FunctionComponent } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FlatListPagination } from '@/components/FlatListPagination';
import { Loaded } from '@/components/Loaded';
import { NoDataFound } from '@/components/NoDataFound';
import { LiveText } from '@/components/LiveText';
import { t } from '@/foundation/i18n';
import type { Navigation } from '@/foundation/routes';
import { card, COLORS, SIZES } from '@/foundation/theme';
import type { AppointmentId, RecordKind } from '@/records';
import { useRecords } from '../hooks/useRecords';
import { RECORD_KINDS } from '../rules/recordKinds';
import { DeleteRecordModal } from './DeleteRecordModal';
import type { CardProps } from './recordCards';
import { RecordsSkeleton } from './RecordsSkeleton';

/**
 * The type parameter ties the card to the kind, so that a card for another kind of record does not
 * compile.
 */
interface RecordListProps<Kind extends RecordKind> {
  kind: Kind;
  Card: FunctionComponent<CardProps<Kind>>;
  /** For a doctor: the appointment whose patient's records are shown. */
  appointmentId?: AppointmentId;
}

export function RecordList<Kind extends RecordKind>({ kind, Card, appointmentId }: RecordListProps<Kind>) {
  const navigation = useNavigation<Navigation>();
  const { isOwner, isChanging, read } = useRecords(kind, appointmentId);
  // Undefined means that no delete is being asked about. The checks compare with undefined instead
  // of testing for truth, so an id of 0 would work too.
  const [idToDelete, setIdToDelete] = useState<number>();
  const { add, addText, edit } = RECORD_KINDS[kind as RecordKind];
  // If the answer to a delete is lost, the record may be gone all the same. Then the dialog closes by itself.
  const isAsking = idToDelete !== undefined && (read.data?.some(({ id }) => id === idToDelete) ?? true);
  // React allows setting state during render under such a condition: it renders again at once, and
  // as the id is then undefined, the condition is false and there is no loop. Without the reset
  // the old id would linger, and the dialog would come back if the data were unset for a while,
  // because missing data counts as "still there".
  if (idToDelete !== undefined && !isAsking) setIdToDelete(undefined);

  // Editing passes the whole record to the form's route, while deleting only remembers the id
  // until the dialog is answered.
  const actionsFor = (record: { id: number }) => ({
    onEdit: () => navigation.navigate(edit, { params: record }),
    onDelete: () => setIdToDelete(record.id),
  });

  // While a change is under way, the cards lose their buttons and an empty list shows the notice
  // alone, without the offer to add a record. The dialog stands outside Loaded, so it does not
  // depend on what Loaded draws.
  return (
    <View style={styles.page}>
      {isChanging && (
        <View style={styles.notice}>
          <ActivityIndicator color={COLORS.PRIMARY} />
          <LiveText
            h4
            left
            text={t(
              read.data?.length === 0 ? 'healthRecords:recordOnItsWay' : 'healthRecords:changeOnItsWay',
            )}
            style={styles.text}
          />
        </View>
      )}
      <Loaded
        read={read}
        skeleton={<RecordsSkeleton withButtons={isOwner} />}
        empty={
          isChanging ? null : (
            <NoDataFound
              noRecordImage
              button={isOwner}
              buttonText={t(addText)}
              onPress={() => navigation.navigate(add)}
            />
          )
        }
      >
        {(records) => (
          <FlatListPagination
            role="list"
            data={records}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => (
              <Card record={item} actions={isOwner && !isChanging ? actionsFor(item) : undefined} />
            )}
            refresh={read.reload}
            contentContainerStyle={styles.cards}
          />
        )}
      </Loaded>
      {isAsking && (
        <DeleteRecordModal kind={kind} recordID={idToDelete} onClose={() => setIdToDelete(undefined)} />
      )}
    </View>
  );
}

/**
 * The gap between cards equals the bottom margin of the skeleton's cards, so the spacing stays the
 * same when the records arrive.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: SIZES.BASE, paddingHorizontal: SIZES.BASE },
  notice: { ...card, flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE * 0.75 },
  text: { flex: 1 },
  cards: { gap: SIZES.BASE, paddingBottom: SIZES.BASE },
});
