import { StyleSheet } from 'react-native';
import { type JsxAST, Path, parse, SvgAst, type SvgProps, Svg as SvgView } from 'react-native-svg';
import { type Drawing, drawings } from './drawings';

const documents = new Map<string, JsxAST | null>();

/** What drawing tools leave on their elements means nothing, and each would fill the console. */
const TRACES = /\s(?:class|t|p-id|version|xmlns)="[^"]*"/g;

/** Each text is parsed once, however often it is drawn. */
function read(xml: string) {
  let drawing = documents.get(xml);
  if (drawing === undefined) {
    drawing = parse(xml.replace(TRACES, ''));
    documents.set(xml, drawing);
  }
  return drawing;
}

const empty = read('<svg></svg>');

export interface SvgTextProps extends SvgProps {
  /** An SVG document, or one group of it. Without it the place stays empty. */
  xml?: string;
}

/** Draws a constant SVG text. The other properties take the place of those of its outermost element. */
export function Svg({ xml, style, ...props }: SvgTextProps) {
  return <SvgAst ast={xml ? read(xml) : empty} override={{ ...props, style: [styles.drawing, style] }} />;
}

/** A figure of the icon sets. Unlike a text it need not be parsed, which the first page would wait for. */
export const DrawnFigure = ({ drawing, style, ...props }: SvgProps & { drawing?: Drawing }) => (
  <SvgView viewBox="0 0 256 256" {...props} style={[styles.drawing, style]}>
    {drawing && <Path d={drawings[drawing]} />}
  </SvgView>
);

// A browser would narrow it to make room for a text beside it, and draw it under what is laid out absolutely.
const styles = StyleSheet.create({ drawing: { flexShrink: 0, position: 'relative' } });
