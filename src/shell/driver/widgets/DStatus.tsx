import type { StyleProp } from 'react-native';
import { CStyleSheet, Text } from '#/ui/common/primitives';
import type { TextStyle, Token } from '#/ui/common/theme/resolve';

export interface StatusRecord {
  statusType?: number | string;
  statusName?: string;
}

interface DStatusProps {
  data?: StatusRecord;
  style?: StyleProp<TextStyle>;
}

/** By urgency; a status that needs no attention is grey. */
const fills: Record<string, Token> = {
  0: '$supplementary_colorFour',
  1: '$waiting_color',
  2: '$primary_color',
};

/** A status on a coloured ground. */
export function DStatus({ data = {}, style }: DStatusProps) {
  const backgroundColor = fills[String(data.statusType)] ?? '$text_color_forbidden';
  return <Text style={[styles.chip, { backgroundColor }, style]}>{data.statusName}</Text>;
}

const styles = CStyleSheet.create({
  chip: {
    marginLeft: 8,
    paddingHorizontal: 4,
    lineHeight: 16,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: '$font_size_tag',
    color: '$text_color_revert',
  },
});
