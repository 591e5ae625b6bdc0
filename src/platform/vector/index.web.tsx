import { Image } from 'react-native';
import type { VectorFileProps, VectorMarkupProps } from './types';

// The drawing takes no clicks: every render replaces it, and a click that began on the old one would be lost.
export function VectorMarkup({ markup, width, height, color }: VectorMarkupProps) {
  return (
    <div
      style={{ display: 'grid', width, height, color, pointerEvents: 'none' }}
      dangerouslySetInnerHTML={{ __html: markup }}
    />
  );
}

export function VectorFile({ source, width, height }: VectorFileProps) {
  return <Image source={source} resizeMode="contain" style={{ width, height }} />;
}
