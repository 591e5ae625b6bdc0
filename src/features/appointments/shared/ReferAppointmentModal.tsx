import { useState } from 'react';
import { Animated, Easing, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { useReducedMotion } from '@/components/useReducedMotion';
import { fullName } from '@/foundation/format/fullName';
import { t } from '@/foundation/i18n';
import { card, COLORS, SIZES } from '@/foundation/theme';
import type { DoctorDTO } from '@/records';

interface ReferAppointmentModalProps {
  /** In the order in which they were chosen. */
  data: DoctorDTO[];
  handleRefer: () => void;
  handleRemoveRefer: (doctor: DoctorDTO) => void;
  isLoadingReferAppointment: boolean;
}

const TILE_WIDTH = 84;
const WOBBLE_MS = 1500;
const WOBBLE = {
  at: [0, 0.1, 0.2, 0.3, 0.4, 0.5, 0.6, 0.7, 0.8, 0.9, 1],
  x: [0, 1, -1, 1, 0, 0, 0, 1, -1, 1, 0],
  y: [0, 0, 0, 0, 1, -1, 1, 0, 0, 0, 1],
};

const shortened = (name: string) => (name.length < 8 ? name : `${name.slice(0, 9)}...`);

function useWobble() {
  const [progress] = useState(() => new Animated.Value(0));
  const still = useReducedMotion();
  const along = (outputRange: number[]) => progress.interpolate({ inputRange: WOBBLE.at, outputRange });
  function play() {
    if (still) return;
    const timing = { duration: WOBBLE_MS, easing: Easing.linear, useNativeDriver: Platform.OS !== 'web' };
    Animated.timing(progress, { toValue: 1, ...timing }).start(() => progress.setValue(0));
  }
  return { play, style: { transform: [{ translateX: along(WOBBLE.x) }, { translateY: along(WOBBLE.y) }] } };
}

/** The doctors chosen for a referral. They are shown under the list of doctors, which can still be used. */
export function ReferAppointmentModal({
  data,
  handleRefer,
  handleRemoveRefer,
  isLoadingReferAppointment: busy,
}: ReferAppointmentModalProps) {
  const [isEditing, setIsEditing] = useState(false);
  const wobble = useWobble();
  function switchMode() {
    setIsEditing(!isEditing);
    wobble.play();
  }

  return (
    <View style={styles.strip}>
      <View style={styles.bar}>
        <Button
          small
          width="47%"
          outline
          primary
          text={t(isEditing ? 'Doctors:done' : 'Doctors:edit')}
          disabled={busy}
          onPress={switchMode}
        />
        <Button
          small
          width="47%"
          primary
          text={t('Doctors:continue')}
          loading={busy}
          disabled={busy || isEditing}
          onPress={handleRefer}
        />
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={TILE_WIDTH}
        snapToAlignment="center"
      >
        {data.map((doctor) => (
          <View key={doctor.id} style={styles.tile}>
            <Avatar size={40} name={fullName(doctor)} uri={doctor.user?.imageUrl} />
            <Text h5 ternary numberOfLines={1}>
              {shortened(doctor.firstName ?? '')}
            </Text>
            {isEditing && (
              <Touchable
                role="button"
                aria-label={`${t('AppointmentDetails:remove')}, ${fullName(doctor)}`}
                onPress={() => handleRemoveRefer(doctor)}
                style={StyleSheet.absoluteFill}
              >
                <Animated.View style={[styles.cross, wobble.style]}>
                  <Icon name="close" size={12} color={COLORS.WHITE} />
                </Animated.View>
              </Touchable>
            )}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { ...card, paddingVertical: SIZES.BASE * 0.75, gap: SIZES.BASE / 2, marginBottom: SIZES.BASE * 1.5 },
  bar: { flexDirection: 'row', justifyContent: 'space-between' },
  tile: { width: TILE_WIDTH, alignItems: 'center', paddingTop: SIZES.BASE / 4 },
  cross: {
    position: 'absolute',
    top: 1,
    end: SIZES.BASE * 0.75,
    padding: 4,
    borderRadius: 10,
    backgroundColor: COLORS.RED,
  },
});
