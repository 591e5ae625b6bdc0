import { View } from 'react-native';
import { Text, type TextProps } from '../Text';
import { asDrawn, directionOf } from './directionOf';

/** Plain text that somebody typed: each line runs in the direction of its own language, whatever the page's is. */
export function TypedText({ text, style, ...look }: TextProps & { text: string }) {
  return (
    <View>
      {text.split(/\r?\n/).map((line, place) => {
        const direction = directionOf(line);
        return (
          <Text
            key={place}
            h4
            left
            ternary
            {...look}
            style={[{ writingDirection: direction ?? 'ltr' }, style]}
          >
            {asDrawn(line) || ' '}
          </Text>
        );
      })}
    </View>
  );
}
