import { Image } from 'expo-image';
import { parse, SvgAst, type JsxAST } from 'react-native-svg';
import type { VectorFileProps, VectorMarkupProps } from './types';

/** Each markup is parsed only once, since a page can show the same icon many times. */
const drawings = new Map<string, JsxAST | null>();

function drawingOf(markup: string) {
  const drawing = drawings.get(markup) ?? parse(markup);
  drawings.set(markup, drawing);
  return drawing;
}

export function VectorMarkup({ markup, ...rest }: VectorMarkupProps) {
  return <SvgAst ast={drawingOf(markup)} override={rest} />;
}

export function VectorFile({ source, width, height }: VectorFileProps) {
  return <Image source={source} contentFit="contain" style={{ width, height }} />;
}
