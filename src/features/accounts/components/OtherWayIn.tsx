import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { SIZES } from '@/foundation/theme';
import { TextLink } from './TextLink';

interface OtherWayInProps {
  question: string;
  link: string;
  disabled: boolean;
  onPress: () => void;
}

/** The last line of the login and registration pages, which leads from each to the other. */
export function OtherWayIn({ question, link, ...press }: OtherWayInProps) {
  return (
    <View style={styles.row}>
      <Text h4>{question}</Text>
      <TextLink h4 bold {...press}>
        {link}
      </TextLink>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: SIZES.BASE / 2,
    marginTop: 'auto',
  },
});
