import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { TypedText } from '@/components/TypedText';
import { labsOf, OTHER_DIAGNOSTICS } from '@/features/clinicalNotes/state/labsOf';
import { SIZES } from '@/foundation/theme';
import type { AppointmentLabGroup } from '@/records';
import { Section } from './Section';

/** The lab tests that the doctor has ordered, with one group open at a time. */
export function Requisitions({ groups }: { groups: AppointmentLabGroup[] }) {
  const [openGroup, setOpenGroup] = useState<AppointmentLabGroup['id']>();
  // The record always has the group "other diagnostics", even without tests.
  if (groups.flatMap(labsOf).length === 0) return null;
  return (
    <Section title="encounterScr:Requisition">
      {groups.map((group) => {
        const labs = labsOf(group);
        const isOpen = group.id === openGroup;
        if (group.name === OTHER_DIAGNOSTICS && labs.length === 0) return null;
        return (
          <View key={group.id}>
            <Touchable
              role="button"
              aria-expanded={isOpen}
              // While a group is open, a tap on any header closes it, and opens no other.
              onPress={() => setOpenGroup(openGroup === undefined ? group.id : undefined)}
              style={styles.header}
            >
              <Text h4 bold left ternary style={styles.name}>
                {group.name}
              </Text>
              <Text h4>{labs.length}</Text>
              <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={20} />
            </Touchable>
            {isOpen &&
              labs.map(({ name }, place) => <TypedText key={place} text={name ?? ''} style={styles.lab} />)}
          </View>
        );
      })}
    </Section>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: SIZES.BASE / 2, minHeight: SIZES.TOUCH_TARGET },
  name: { flex: 1 },
  lab: { marginHorizontal: SIZES.BASE, marginBottom: SIZES.BASE / 4 },
});
