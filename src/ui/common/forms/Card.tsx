/*
 * Frames a form section: a header row with title, required mark, tags and description, then an
 * optional line and the content. It keeps no state, so its look follows from the props alone.
 */
import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CStyleSheet, Text, View } from '../primitives';
import { type TagRecord, Tags } from '../tags/Tag';
import type { TextStyle, ViewStyle } from '../theme/resolve';

export interface CardProps {
  title?: string;
  /** The mark "*" after the title. */
  showTag?: boolean;
  /**
   * Handed on to `Tags` as it is, null included.
   */
  tags?: readonly TagRecord[] | null;
  onTagPress?: (tag: TagRecord) => void;
  desc?: string;
  /** Between the title and the content. */
  showLine?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A section of a form, under its title. */
export function Card(props: CardProps) {
  // The mark and the line are there unless the owner passes false; leaving the props out shows
  // both.
  const { title, showTag = true, onTagPress, desc, showLine = true } = props;
  // Without the mark the title takes a right margin of 8 itself; with it, the mark's own margin of
  // 5 on both sides keeps the distance. The tag handler stays undefined when the owner gives none.
  return (
    <View style={[styles.card, props.style]}>
      <View style={styles.header}>
        <Text style={[styles.title, !showTag && styles.apart, props.titleStyle]}>{title}</Text>
        {showTag && <Text style={styles.required}>*</Text>}
        <Tags data={props.tags} style={styles.apart} onPress={onTagPress && (tag => onTagPress(tag))} />
        {!isEmpty(desc) && <Text style={styles.desc}>{desc}</Text>}
      </View>
      {showLine && <View style={styles.line} />}
      <View>{props.children}</View>
    </View>
  );
}

/**
 * The header is 44 high whatever it holds. Title and description may both shrink, so that a long
 * one doesn't push the other out of the row.
 */
const styles = CStyleSheet.create({
  card: { paddingLeft: 16, backgroundColor: '$container_bg_color' },
  header: { height: 44, flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, color: '$text_color', fontSize: '$font_size_md', fontWeight: 'bold' },
  required: { height: 18, marginHorizontal: 5, color: '$warning_color', fontSize: '$font_size_xl' },
  apart: { marginRight: 8 },
  desc: { flexShrink: 1, color: '$text_color_sub', fontSize: '$font_size_hint' },
  line: { borderTopWidth: CStyleSheet.hairlineWidth, borderColor: '$border_color' },
});
