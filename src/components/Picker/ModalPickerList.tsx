import { memo, useState, type Ref } from 'react';
import {
  Keyboard,
  StyleSheet,
  type StyleProp,
  type TextStyle,
  type View,
  type ViewStyle,
} from 'react-native';
import { Dialog } from '@/components/Dialog';
import { Icon, type IconName } from '@/components/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { t } from '@/foundation/i18n';
import { SIZES } from '@/foundation/theme';
import type { PickerItem } from './PickerItem';
import { PickerPanel, type PickerPanelProps } from './PickerPanel';

interface ModalPickerListProps<Item> extends PickerPanelProps<Item> {
  boxRef?: Ref<View>;
  /** A callback, in spite of its name. It gets the chosen option, and its place among the rows shown. */
  selectedValue: (index: number, item: Item) => void;
  /** Shows `selectedLabel` from the start, not only after the first choice. */
  defaultValue?: boolean;
  /** Shown in the box in place of `selectedLabel`, which still says which row has the tick. */
  boxText?: string;
  placeHolderLabel?: string;
  disablePicker?: boolean;
  changeAnimation?: 'none' | 'slide';
  dropDownImage?: IconName;
  /** What a screen reader says before the value. */
  accessibilityLabel?: string;
  pickerStyle?: StyleProp<ViewStyle>;
  selectLabelTextStyle?: StyleProp<TextStyle>;
  placeHolderTextStyle?: StyleProp<TextStyle>;
  dropDownImageStyle?: StyleProp<ViewStyle>;
}

function BoxWithList<Item extends PickerItem>({ boxRef, ...props }: ModalPickerListProps<Item>) {
  const {
    selectedLabel,
    boxText = selectedLabel,
    placeHolderLabel = t('Generic:select'),
    accessibilityLabel,
  } = props;
  const name = accessibilityLabel ?? placeHolderLabel;
  const [modalVisible, setModalVisible] = useState(false);
  const [selectedFlag, setSelectedFlag] = useState(props.defaultValue);
  const close = () => setModalVisible(false);

  function open() {
    Keyboard.dismiss();
    setModalVisible(true);
  }

  function _setSelectedIndex(index: number, item: Item) {
    props.selectedValue(index, item);
    setSelectedFlag(true);
    close();
  }

  const label = (text: string | undefined, style: StyleProp<TextStyle>) => (
    <Text h4 left numberOfLines={3} style={[styles.label, style]}>
      {text}
    </Text>
  );
  const _setSelectedValue = () => label(boxText, props.selectLabelTextStyle);
  const _setDefaultValue = () => label(placeHolderLabel, props.placeHolderTextStyle);

  return (
    <>
      <Touchable
        ref={boxRef}
        role="button"
        aria-label={
          accessibilityLabel && `${accessibilityLabel}, ${selectedFlag ? boxText : placeHolderLabel}`
        }
        aria-expanded={modalVisible}
        disabled={props.disablePicker}
        onPress={open}
        style={[styles.box, props.pickerStyle]}
      >
        {selectedFlag ? _setSelectedValue() : _setDefaultValue()}
        <Icon name={props.dropDownImage ?? 'chevronDown'} size={20} style={props.dropDownImageStyle} />
      </Touchable>
      {modalVisible && (
        <Dialog
          visible
          label={name}
          onDismiss={close}
          ignoreBackdrop
          rise={props.changeAnimation === 'none' ? 0 : SIZES.BASE * 2}
          scroll={false}
          backdropColor="rgba(0, 0, 0, 0.3)"
          style={styles.panel}
          contentStyle={styles.panelContent}
        >
          <PickerPanel {...props} name={name} onChoose={_setSelectedIndex} onClose={close} />
        </Dialog>
      )}
    </>
  );
}

/** The box of a picker, and the list that it opens. The cast keeps the type parameter that `memo` drops. */
export const ModalPickerList = memo(BoxWithList) as typeof BoxWithList;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.BASE / 2,
    paddingVertical: SIZES.BASE / 4,
    paddingStart: SIZES.INPUT_PADDING_HORIZONTAL,
    paddingEnd: SIZES.BASE * 0.75,
  },
  // Otherwise a browser would let a long word push the arrow out of the box.
  label: { flex: 1, minWidth: 0, writingDirection: 'auto' },
  panel: { maxHeight: '85%' },
  panelContent: { padding: 0, paddingBottom: SIZES.BASE / 2 },
});
