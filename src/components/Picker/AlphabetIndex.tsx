/*
 * Draws a narrow, scrollable column of letter buttons and reports the letter that is pressed. It
 * knows nothing of the list beside it, so finding the row and moving to it is up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { ScrollArea } from '@/components/ScrollArea';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { SIZES } from '@/foundation/theme';

interface AlphabetIndexProps {
  /**
   * Shown in the order given. Each letter is also its React key, so none may occur twice.
   */
  letters: string[];
  onChoose: (letter: string) => void;
}

/** The letters beside a list. A press on one leads to the first row of that letter. */
export const AlphabetIndex = ({ letters, onChoose }: AlphabetIndexProps) => (
  <View style={styles.index}>
    <ScrollArea>
      {letters.map((letter) => (
        <Touchable key={letter} role="button" onPress={() => onChoose(letter)} style={styles.letter}>
          <Text h5 bold secondary center>
            {letter}
          </Text>
        </Touchable>
      ))}
    </ScrollArea>
  </View>
);

const styles = StyleSheet.create({
  index: { width: SIZES.BASE * 2.5 },
  letter: { minHeight: SIZES.BASE * 1.5, justifyContent: 'center' },
});
