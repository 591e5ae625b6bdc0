import { View } from 'react-native';
import { VectorFile } from '@/platform/vector';
import { illustrations, type IllustrationName } from './illustrations';

export type { IllustrationName };

interface IllustrationProps {
  name: IllustrationName;
  width?: number;
  /** Pictures such as "nothing found" are six wide by five high. Slides and logos need a height of their own. */
  height?: number;
}

export function Illustration({ name, width = 200, height = (width * 5) / 6 }: IllustrationProps) {
  return (
    <View aria-hidden>
      <VectorFile source={illustrations[name]} width={width} height={height} />
    </View>
  );
}
