import { StyleSheet, View } from 'react-native';
import { CardButtons } from '@/components/CardButtons';
import { openFile } from '@/components/FileList/openFile';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { ownFailureText } from '@/foundation/api';
import { t } from '@/foundation/i18n';
import type { Operation } from '@/foundation/request';
import { card, COLORS, SIZES } from '@/foundation/theme';
import type { DoctorProfile } from '@/records';
import { useWrite } from '@/store/useWrite';
import { useIsWriting } from '../hooks/useIsWriting';

interface SpecialityCardProps {
  id: number;
  name?: string | null;
  year?: number | null;
  /** The address of a certificate's picture. */
  picture?: string | null;
  onUpdate: () => void;
  hasJustMoved: boolean;
  /** Each row sends its own deletion, so the user need not wait for it before deleting another row. */
  deletion: Operation<number, DoctorProfile | null>;
}

const label = (text: string) => (
  <Text h5 left color={COLORS.PRIMARY}>
    {text.trim()}
  </Text>
);

/** A speciality or a certificate in its list. */
export function SpecialityCard({ id, name, year, picture, ...actions }: SpecialityCardProps) {
  const { onUpdate, hasJustMoved, deletion } = actions;
  const { send } = useWrite(deletion, { errorText: ownFailureText });
  const isDeleting = useIsWriting(deletion, id);
  const named = (action: string) => `${action} ${name ?? ''}`.trim();
  const button = (text: string, onPress: () => void) => ({
    text,
    accessibilityLabel: named(text),
    disabled: isDeleting,
    onPress,
  });

  return (
    <View role="listitem" style={styles.card}>
      <View style={styles.row}>
        <View style={[styles.column, styles.wide]}>
          {label(t('healthRecords:name'))}
          <Text h3 bold left ternary numberOfLines={2}>
            {name}
          </Text>
        </View>
        {!!year && (
          <View style={styles.column}>
            {label(t('doctorCard:years'))}
            <Text h3 bold left ternary>
              {year}
            </Text>
          </View>
        )}
        {!!picture && (
          <Touchable
            role="button"
            aria-label={named(t('Calendar:view'))}
            onPress={() => openFile({ url: picture })}
            style={[styles.column, styles.view]}
          >
            {label(t('Calendar:view'))}
            <Icon name="eye" />
          </Touchable>
        )}
      </View>
      <CardButtons
        change={button(t('AppointmentDetails:update'), onUpdate)}
        remove={{
          ...button(t('calenderAvailability:delete'), () => send(id)),
          loading: isDeleting,
          disabled: isDeleting || hasJustMoved,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...card, gap: SIZES.BASE },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: SIZES.BASE },
  column: { gap: SIZES.BASE / 4 },
  wide: { flex: 1 },
  view: { alignItems: 'center', minWidth: SIZES.TOUCH_TARGET, minHeight: SIZES.TOUCH_TARGET },
});
