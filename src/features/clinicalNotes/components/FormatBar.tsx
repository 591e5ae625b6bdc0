import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { IconButton } from '@/components/IconButton';
import { Touchable } from '@/components/Touchable';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import type { Format, FormatStates } from '@/platform/richText';

interface FormatBarProps {
  states: FormatStates;
  onToggle: (format: Format) => void;
  onAddPicture: () => void;
}

const FORMATS: Format[] = ['bold', 'italic', 'underline', 'bulletList', 'numberedList'];
const TINTS = { active: '#2095F2', disabled: '#bfbfbf', resting: COLORS.TEXT_PRIMARY };

export const FormatBar = ({ states, onToggle, onAddPicture }: FormatBarProps) => (
  <View style={styles.bar}>
    {FORMATS.map((format) => {
      const { isActive = false, isBlocking = false } = states[format] ?? {};
      return (
        <Touchable
          key={format}
          role="switch"
          aria-label={t(`RichText:${format}`)}
          aria-checked={isActive}
          disabled={isBlocking}
          onPress={() => onToggle(format)}
          style={[styles.tool, isActive && styles.active]}
        >
          <Icon
            name={format}
            size={20}
            color={TINTS[isBlocking ? 'disabled' : isActive ? 'active' : 'resting']}
          />
        </Touchable>
      );
    })}
    <IconButton
      name="picture"
      size={20}
      color={TINTS.resting}
      label={t('RichText:addPicture')}
      onPress={onAddPicture}
    />
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderColor: COLORS.GREY_LIGHT },
  tool: { flex: 1, minHeight: SIZES.TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
  active: { backgroundColor: COLORS.GREY_LIGHT },
});
