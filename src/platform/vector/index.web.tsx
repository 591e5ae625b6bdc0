import { Image } from 'react-native';
import type { VectorFileProps, VectorMarkupProps } from './types';

export function VectorMarkup({ markup, width, height, color }: VectorMarkupProps) {
  return (
    <div style={{ display: 'grid', width, height, color }} dangerouslySetInnerHTML={{ __html: markup }} />
  );
}

export function VectorFile({ source, width, height }: VectorFileProps) {
  return <Image source={source} resizeMode="contain" style={{ width, height }} />;
}
