/*
 * Draws a search field with an optional button at its end, which is either a bordered filter
 * button or an icon with a text under it. The component keeps no text of its own: the typed words
 * go out through `onChangeText` and come back through `value`. `Search` picks the button and
 * passes all its props on, so both variants read what they need from the same `SearchProps`. The
 * only thing held here is a ref to the field, used to focus it when the area around it is pressed.
 */
import { useRef, type ReactNode } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/components/Icon';
import { Input } from '@/components/Input';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import type { FieldHandle } from '@/foundation/forms/FieldHandle';
import { isRTL, t } from '@/foundation/i18n';
import { COLORS, SIZES, slopFor } from '@/foundation/theme';

export interface SearchProps {
  value?: string;
  onChangeText?: (text: string) => void;
  placeholder?: string;
  /** False leaves out the button at the end, be it the filter button or the icon button. */
  filterBtn?: boolean;
  onFilterPress?: () => void;
  /** The label of the filter button. For an icon button without `rightText`, it is what a screen reader says. */
  text?: string;
  /** Turns the filter button into an icon button. */
  rightIcon?: ReactNode;
  onIconPress?: () => void;
  /**
   * While true, a spinner takes the place of both the icon and `rightText`.
   */
  rightIconLoading?: boolean;
  /** Shown under the icon. */
  rightText?: string;
  /**
   * Goes to whichever button is drawn, and comes last in its style list, so it overrides the
   * defaults.
   */
  rightContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/**
 * Shared by the field and the filter button so that the two line up. `slopFor` gets the same
 * number, so the button's extra touch area follows when the height changes.
 */
const HEIGHT = 35;

export function Search(props: SearchProps) {
  // Without a `value` the field is given an empty string instead of undefined. The end button is
  // there by default; a caller has to pass `filterBtn={false}` to drop it.
  const { value = '', onChangeText, placeholder, filterBtn = true, rightIcon, style } = props;
  const field = useRef<FieldHandle>(null);
  const glass = <Icon name="search" size={20} />;

  return (
    <View style={[styles.bar, style]}>
      {/* The field is lower than a fingertip, so a touch around it or on the search icon gives it the focus too. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => field.current?.focus()}
        style={styles.target}
      >
        <Input
          ref={field}
          value={value}
          onChangeText={onChangeText}
          placeholder={placeholder || t('AppointmentsScreen:searchByPatient')}
          autoCorrect={false}
          autoCapitalize="none"
          returnKeyType="search"
          {...(isRTL ? { left: glass } : { right: glass })}
          wrapperStyle={styles.wrapper}
          style={styles.input}
          textInputStyle={styles.words}
        />
      </Pressable>
      {filterBtn && (rightIcon ? <IconAction {...props} /> : <FilterButton {...props} />)}
    </View>
  );
}

/**
 * The handler is wrapped so that the press event is not passed on, and so that a missing
 * `onFilterPress` makes the press do nothing. An empty `text` falls back to the translated
 * default, just like an absent one.
 */
function FilterButton({ text, onFilterPress, rightContainerStyle }: SearchProps) {
  return (
    <Touchable
      role="button"
      onPress={() => onFilterPress?.()}
      hitSlop={slopFor(HEIGHT)}
      style={[styles.button, styles.filter, rightContainerStyle]}
    >
      <Text h5 center numberOfLines={1} adjustsFontSizeToFit>
        {text || t('doctorFilter:filterBy')}
      </Text>
    </Touchable>
  );
}

/**
 * The spoken label is taken from `rightText`, then `text`, then the translated default, and empty
 * strings are skipped. It sits on the button itself, so the button keeps its name while the
 * spinner hides the visible text.
 */
function IconAction({
  text,
  rightIcon,
  rightIconLoading,
  rightText,
  onIconPress,
  rightContainerStyle,
}: SearchProps) {
  return (
    <Touchable
      role="button"
      aria-label={rightText || text || t('doctorFilter:filterBy')}
      aria-busy={rightIconLoading}
      onPress={() => onIconPress?.()}
      style={[styles.button, styles.icon, rightContainerStyle]}
    >
      {rightIconLoading ? (
        <ActivityIndicator aria-label={t('Generic:loading')} color={COLORS.BLUE} style={styles.spinner} />
      ) : (
        <>
          {rightIcon}
          {!!rightText && (
            <Text h5 center secondary>
              {rightText}
            </Text>
          )}
        </>
      )}
    </Touchable>
  );
}

/**
 * The field and the filter button share the row 3 to 1 through `flex`. The icon button has no
 * `flex`: it takes the width of its content, at most 35% of the row, and the field fills the rest.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SIZES.BASE,
    paddingVertical: SIZES.BASE / 2,
  },
  target: { flex: 3, minHeight: SIZES.TOUCH_TARGET, justifyContent: 'center' },
  wrapper: { marginBottom: 0 },
  input: { height: HEIGHT, backgroundColor: COLORS.TRANSPARENT, borderColor: COLORS.PRIMARY },
  words: { fontSize: SIZES.H5, paddingVertical: 2 },
  button: { alignItems: 'center', justifyContent: 'center' },
  filter: {
    flex: 1,
    minHeight: HEIGHT,
    marginStart: 5,
    paddingHorizontal: SIZES.BASE / 4,
    borderWidth: 1,
    borderColor: COLORS.PRIMARY,
    borderRadius: SIZES.INPUT_BORDER_RADIUS,
  },
  icon: { maxWidth: '35%', minWidth: SIZES.TOUCH_TARGET, minHeight: SIZES.TOUCH_TARGET, marginStart: 10 },
  spinner: { width: 90, height: 40 },
});
