import { Text, type TextProps, type TextStyle } from 'react-native';

const entities: Record<string, string | undefined> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  '#39': "'",
  nbsp: '\u00A0',
};
const decode = (text: string) => text.replace(/&(#?\w+);/g, (entity, name) => entities[name] ?? entity);

const hidden = /<(script|style)\b.*?<\/\1>/gis;
const endOfBlock = /\s*(<\/(?:p|div|li|h\d)>)\s*/gi;
/** Blocks stand on lines of their own. */
const inLines = (html: string) => html.replace(hidden, '').replace(endOfBlock, '$1\n').trim();

interface RichTextProps extends Omit<TextProps, 'children'> {
  html?: string;
  /** The styles of its elements, by their names. */
  styles: Record<string, TextStyle | undefined>;
}

/** A text that a service sends with marks in it, such as "<span>". */
export function RichText({ html = '', styles, ...text }: RichTextProps) {
  const open: string[] = [];
  const parts = inLines(html)
    .split(/(<[^>]*>)/)
    .map((part, index) => {
      const [, closing, name] = /^<(\/?)(\w+)/.exec(part.toLowerCase()) ?? [];
      if (name === 'br') return '\n';
      if (closing && open.includes(name)) open.splice(open.lastIndexOf(name), 1);
      else if (name && !closing) open.push(name);
      if (name || !part) return null;
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: a part is its place
        <Text key={index} style={open.map(element => styles[element])}>
          {decode(part)}
        </Text>
      );
    });
  return <Text {...text}>{parts}</Text>;
}
