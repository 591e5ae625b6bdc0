import { useRef, useState } from 'react';
import {
  FlatList,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Icon } from '@/components/Icon';
import { IconButton } from '@/components/IconButton';
import { Input } from '@/components/Input';
import { Text } from '@/components/Text';
import { searchable } from '@/foundation/format/searchable';
import { t } from '@/foundation/i18n';
import { COLORS, SIZES } from '@/foundation/theme';
import { AlphabetIndex } from './AlphabetIndex';
import type { PickerItem } from './PickerItem';

export interface PickerPanelProps<Item> {
  dataSource?: readonly Item[];
  /** The list that the search runs over, where it is not `dataSource`. */
  dummyDataSource?: readonly Item[];
  selectedLabel?: string;
  showSearchBar?: boolean;
  searchBarPlaceHolder?: string;
  showPickerTitle?: boolean;
  pickerTitle?: string;
  /** What a screen reader calls the panel where no title shows. */
  name?: string;
  pickerItemTextStyle?: StyleProp<TextStyle>;
  itemSeparatorStyle?: StyleProp<ViewStyle>;
  searchBarContainerStyle?: StyleProp<ViewStyle>;
}

interface Callbacks<Item> {
  onChoose: (index: number, item: Item) => void;
  onClose: () => void;
}

const ROW_HEIGHT = SIZES.BASE * 3;
/** How many rows are drawn when the list opens. The rest are drawn afterwards. */
const ROWS_AT_ONCE = 32;

const _searchFilterFunction = <Item extends PickerItem>(text: string, list: readonly Item[]) =>
  list.filter(({ name }) => searchable(name).includes(searchable(text)));

/** What the open picker shows. It holds the search text itself, so that closing the panel forgets the search. */
export function PickerPanel<Item extends PickerItem>(props: PickerPanelProps<Item> & Callbacks<Item>) {
  const { dataSource = [], dummyDataSource = dataSource, selectedLabel } = props;
  const title = props.pickerTitle ?? props.name;
  const [search, setSearch] = useState('');
  const [fullHeight, setFullHeight] = useState<number>();
  const list = useRef<FlatList<Item>>(null);
  const letters = [...new Set(dataSource.flatMap(({ letter }) => letter ?? []))];

  const _renderItemListValues = (item: Item, index: number) => {
    const isChosen = item.name === selectedLabel;
    return (
      <Pressable
        role="button"
        // A phone's screen reader goes by `accessibilityState`, a browser's by `aria-current`.
        accessibilityState={{ selected: isChosen }}
        {...{ 'aria-current': isChosen }}
        onPress={() => props.onChoose(index, item)}
        style={styles.row}
      >
        <Text h4 left style={[styles.words, props.pickerItemTextStyle]}>
          {item.name}
        </Text>
        {isChosen && <Icon name="check" size={20} />}
      </Pressable>
    );
  };
  const _flatListItemSeparator = () => <View style={[styles.separator, props.itemSeparatorStyle]} />;

  const scrollTo = (chosen: string) =>
    list.current?.scrollToIndex({
      index: dataSource.findIndex(({ letter }) => letter === chosen),
      animated: false,
    });

  const rows = (
    <FlatList
      ref={list}
      data={search ? _searchFilterFunction(search, dummyDataSource) : dataSource}
      extraData={selectedLabel}
      keyExtractor={({ name }) => name}
      renderItem={({ item, index }) => _renderItemListValues(item, index)}
      ItemSeparatorComponent={_flatListItemSeparator}
      // A list can scroll only to rows that it has drawn, and a busy phone is slow to draw more. So a list with
      // an alphabet index draws all its rows at the start.
      initialNumToRender={letters.length ? dataSource.length : ROWS_AT_ONCE}
      onScrollToIndexFailed={() => {}}
      keyboardShouldPersistTaps="always"
      showsVerticalScrollIndicator={false}
      // During a search the list keeps its full height: if the panel shrank with every letter, the search box
      // would move under the finger. Until its rows are drawn, the list reports a height of 0. We ignore that,
      // or it would hide what is found.
      onLayout={({ nativeEvent }) => !search && setFullHeight(nativeEvent.layout.height || undefined)}
      style={[letters.length > 0 ? styles.narrowList : styles.list, !!search && { height: fullHeight }]}
    />
  );

  return (
    <>
      <View style={styles.top}>
        <View accessible role="heading" aria-label={title} style={styles.title}>
          <Text h3 bold ternary left style={styles.words}>
            {props.showPickerTitle && props.pickerTitle}
          </Text>
        </View>
        <IconButton
          name="close"
          color={COLORS.GRAY}
          label={t('notificationsScr:close')}
          onPress={props.onClose}
        />
      </View>
      {props.showSearchBar && (
        <Input
          value={search}
          onChangeText={setSearch}
          placeholder={props.searchBarPlaceHolder ?? t('Generic:searchHere')}
          returnKeyType="done"
          autoCorrect={false}
          wrapperStyle={[styles.search, props.searchBarContainerStyle]}
        />
      )}
      {letters.length > 0 ? (
        <View style={styles.besideIndex}>
          {rows}
          {!search && <AlphabetIndex letters={letters} onChoose={scrollTo} />}
        </View>
      ) : (
        rows
      )}
    </>
  );
}

const styles = StyleSheet.create({
  title: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  top: { flexDirection: 'row', alignItems: 'center', padding: SIZES.BASE / 4, paddingStart: SIZES.BASE },
  search: { padding: SIZES.BASE / 2, marginBottom: 0, backgroundColor: COLORS.GREY_LIGHT },
  besideIndex: { flexShrink: 1, flexDirection: 'row' },
  list: { flexGrow: 0 },
  narrowList: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.BASE / 2,
    minHeight: ROW_HEIGHT,
    paddingHorizontal: SIZES.BASE,
    paddingVertical: SIZES.BASE / 2,
  },
  // A name such as "O+" keeps its own direction on an Arabic page.
  words: { flex: 1, writingDirection: 'auto' },
  separator: {
    height: StyleSheet.hairlineWidth,
    marginHorizontal: SIZES.BASE,
    backgroundColor: COLORS.PLACEHOLDER,
  },
});
