import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { ErrorText } from '@/components/ErrorText';
import { Text } from '@/components/Text';
import { TooltipModal } from '@/components/TooltipModal';
import { Touchable } from '@/components/Touchable';
import { useFieldHandle } from '@/components/useFieldHandle';
import type { FieldHandle } from '@/foundation/forms/FieldHandle';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { ModalPickerList } from './ModalPickerList';
import type { PickerItem } from './PickerItem';

export type { PickerItem };

export interface PickerProps<Id extends PickerItem['id']> {
  ref?: Ref<FieldHandle>;
  list?: readonly PickerItem<Id>[] | null;
  /** The name that the box shows; "" while nothing is chosen. */
  selectedValue: string;
  /** Shown in the box in place of the chosen name. */
  boxText?: string;
  /** Shown while nothing is chosen, in place of "Select". */
  placeholder?: string;
  /** `index` is the place among the rows that the search has left. */
  onValueChange: (name: string, id: Id, index: number) => void;
  error?: string;
  title?: string;
  mandatory?: boolean;
  /** The content of the help card behind "Need Help?". */
  tooltip?: ReactNode;
  noSearch?: boolean;
  disabled?: boolean;
  /** A border in the primary colour. */
  primary?: boolean;
  /** Any value gives the box the colour of the page. */
  backgroundColor?: string | boolean;
  height?: number;
  width?: DimensionValue;
  /** The room above the error. */
  padding?: number;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

// The link to the help can be touched mostly above its words: below them it would take the presses on the box.
const HELP_SLOP = { top: 23, bottom: 5 };

export function Picker<Id extends PickerItem['id']>({ ref, ...props }: PickerProps<Id>) {
  const { selectedValue, error, title, mandatory, tooltip, primary, width = '100%', padding = 2 } = props;
  const { control, box } = useFieldHandle<View>(ref);
  const [helpOpen, setHelpOpen] = useState(false);
  const border = primary ? COLORS.PRIMARY : COLORS.INPUT_BORDER;

  return (
    <View ref={box} collapsable={false} style={[{ width }, props.containerStyle, props.style]}>
      {!!(title || mandatory || tooltip) && (
        <View style={styles.titleRow}>
          <Text h5 left color={error ? COLORS.WRONG_LABEL : COLORS.TEXT} style={styles.title}>
            {title}
            {mandatory && (
              <Text h5 bold color={COLORS.BLACK}>
                *
              </Text>
            )}
          </Text>
          {!!tooltip && (
            <Touchable role="button" onPress={() => setHelpOpen(true)} hitSlop={HELP_SLOP}>
              <Text h5 underline>
                {t('Generic:needHelp')}
              </Text>
            </Touchable>
          )}
        </View>
      )}
      <ModalPickerList
        boxRef={control}
        dataSource={props.list ?? undefined}
        defaultValue
        boxText={props.boxText}
        selectedLabel={selectedValue || props.placeholder || t('Generic:select')}
        selectedValue={(index, { name, id }) => props.onValueChange(name, id, index)}
        disablePicker={props.disabled}
        changeAnimation="none"
        showSearchBar={!props.noSearch}
        accessibilityLabel={title}
        selectLabelTextStyle={!selectedValue && styles.prompt}
        pickerStyle={[
          styles.box,
          {
            minHeight: props.height || SIZES.INPUT_HEIGHT,
            borderColor: error ? COLORS.RED : border,
            backgroundColor: props.backgroundColor ? COLORS.BODY : COLORS.WHITE,
          },
        ]}
      />
      {!!error && (
        <View style={{ paddingTop: padding }}>
          <ErrorText error={error} about={title} />
        </View>
      )}
      {helpOpen && <TooltipModal visible tooltip={tooltip} onHide={() => setHelpOpen(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'flex-end', gap: SIZES.BASE / 2, marginBottom: 5 },
  title: { flex: 1 },
  box: { borderWidth: SIZES.INPUT_BORDER_WIDTH, borderRadius: SIZES.INPUT_BORDER_RADIUS },
  prompt: { color: COLORS.LIGHT_GRAY },
});
