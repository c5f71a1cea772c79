import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { CStyleSheet, Text, type TextProps, View } from '../primitives';
import type { TextStyle, ViewStyle } from '../theme/resolve';
import { type TagRecord, Tags } from './Tag';

interface TagTextProps extends TextProps {
  tags?: TagRecord | readonly TagRecord[] | null;
  /** Of the text; the tags stand in the middle of its first line. */
  lineHeight?: number;
  children?: ReactNode;
  styles?: {
    wrapperStyle?: StyleProp<ViewStyle>;
    tagStyle?: StyleProp<ViewStyle>;
    tagTextStyle?: StyleProp<TextStyle>;
  };
}

/** A paragraph whose first line begins with tags. */
export function TagText({ tags, lineHeight, style, styles = {}, children, ...rest }: TagTextProps) {
  const list = tags ? [tags].flat().filter(({ name }) => name) : [];
  return (
    <View style={styles.wrapperStyle}>
      <Tags
        data={list}
        style={[own.tags, lineHeight ? { height: lineHeight, alignItems: 'center' } : { top: 2 }]}
        tagStyle={[own.tag, styles.tagStyle]}
        tagTextStyle={[own.tagText, styles.tagTextStyle]}
      />
      <Text {...rest} style={[lineHeight ? { lineHeight } : null, style]}>
        {/* Names that nobody sees, each with a wide blank, keep the place of the tags free. */}
        {list.length > 0 && <Text style={own.hidden}>{list.map(({ name }) => `${name}\u2002`)}</Text>}
        {children}
      </Text>
    </View>
  );
}

const own = CStyleSheet.create({
  tags: { position: 'absolute', top: 0, left: 0 },
  tag: { height: 14 },
  tagText: { fontSize: '$font_size_tag', lineHeight: 14 },
  hidden: { color: 'transparent' },
});
