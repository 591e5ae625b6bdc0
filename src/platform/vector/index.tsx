import { Image } from 'expo-image';
import { SvgXml } from 'react-native-svg';
import type { VectorFileProps, VectorMarkupProps } from './types';

export function VectorMarkup({ markup, ...rest }: VectorMarkupProps) {
  return <SvgXml xml={markup} {...rest} />;
}

export function VectorFile({ source, width, height }: VectorFileProps) {
  return <Image source={source} contentFit="contain" style={{ width, height }} />;
}
