import { Pressable, StyleSheet, View, type SwitchProps } from 'react-native';
import { HitArea, keyProps } from '../pressing';

const THUMB = 20;

/** Looks like a phone's switch. The framework's own has a thin track, and a thumb that is wider than it. */
export function Switch({
  value,
  disabled,
  onValueChange,
  trackColor,
  thumbColor,
  style,
  ...rest
}: SwitchProps) {
  const control = { role: 'switch', disabled, onPress: () => onValueChange?.(!value) } as const;
  const track = [
    styles.track,
    value && styles.on,
    { backgroundColor: trackColor?.[value ? 'true' : 'false'] ?? undefined },
    style,
  ];
  const thumb = <View style={[styles.thumb, { backgroundColor: thumbColor }]} />;
  // Without `onValueChange` the switch is only drawn: the row around it is the control.
  if (!onValueChange) return <View style={track}>{thumb}</View>;
  return (
    <Pressable
      {...keyProps(control)}
      {...control}
      aria-label={rest['aria-label']}
      aria-checked={!!value}
      style={track}
    >
      <HitArea slop={9} controlStyle={styles.track} />
      {thumb}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  track: { width: 44, padding: 3, borderRadius: THUMB },
  on: { alignItems: 'flex-end' },
  thumb: { width: THUMB, height: THUMB, borderRadius: THUMB / 2 },
});
