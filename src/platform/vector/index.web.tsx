import { Image } from 'react-native';
import type { VectorFileProps, VectorMarkupProps } from './types';

// Every render replaces the drawing, and a click that began on the old one would be lost with it.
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
