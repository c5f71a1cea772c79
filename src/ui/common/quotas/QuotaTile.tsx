import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CommonIcon } from '../icons/CommonIcon';
import { CStyleSheet, FittingText, Text, TouchableOpacity, View } from '../primitives';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import type { TextStyle, ViewStyle } from '../theme/resolve';

/** A business figure with its change, ready to show. */
export interface QuotaData {
  name?: string;
  name_en?: string;
  format?: string;
  /** Of `format`. */
  style?: StyleProp<TextStyle>;
  /** 1 rising, 0 or nothing without a comparison, anything else falling. */
  trend?: number | string;
  contrast_format?: string;
  /** 1 a day, 2 a week, 3 a month. */
  contrast_cycle?: number;
  /** 1 in percent, 2 as a difference. */
  contrast_type?: number;
  /** Takes the place of the words for cycle and type. */
  contrast_desc?: string;
  /** "Page" draws an arrow. */
  jump_type?: string;
  jump_content?: string;
}

const cycles: Record<number, string> = { 1: '日', 2: '周', 3: '月' };
const types: Record<number, string> = { 1: '环比', 2: '差异' };

const contrastLabel = ({ contrast_desc, contrast_cycle = 0, contrast_type = 0 }: QuotaData) =>
  isEmpty(contrast_desc) ? (cycles[contrast_cycle] ?? '') + (types[contrast_type] ?? '') : contrast_desc;

export interface QuotaTileProps {
  data: QuotaData;
  onPress?: (data: QuotaData) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof quotaStyles>;
  /** Of the label. */
  numberOfLines?: number;
  /** Draws the value without the style that its record brings, and without marks for guides. */
  plain?: boolean;
}

/** A figure above its name, with what has changed. */
export function QuotaTile({ data, onPress, numberOfLines = 2, plain, ...props }: QuotaTileProps) {
  const styles = useStyles(quotaStyles, props.styles);
  const trend = Number(data.trend);
  return (
    <TouchableOpacity
      activeOpacity={1}
      style={[styles.itemWrap, props.style]}
      onPress={() => onPress?.(data)}
    >
      <View style={styles.valueWrap}>
        <FittingText style={[styles.valueText, !plain && data.style]}>{data.format}</FittingText>
        {data.jump_type === 'Page' && (
          <CommonIcon name="ic_arrow_right" size={10} color="$text_color_sub" style={{ marginLeft: 2 }} />
        )}
      </View>
      <View style={styles.labelWrap}>
        <Text style={styles.labelText} numberOfLines={numberOfLines}>
          {data.name}
        </Text>
      </View>
      {Boolean(trend) && (
        <View style={styles.compareWrap}>
          <Text style={styles.contrastLabel}>{contrastLabel(data)}</Text>
          <Text style={[{ color: trend === 1 ? '$crm_up_color' : '$crm_down_color' }, styles.contrastValue]}>
            {data.contrast_format}
          </Text>
        </View>
      )}
    </TouchableOpacity>
  );
}

const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } as const;

const quotaStyles = CStyleSheet.create({
  itemWrap: {
    width: '100%',
    alignItems: 'center',
    backgroundColor: '$container_bg_color',
  },
  valueWrap: row,
  valueText: { flexShrink: 1, fontSize: '$font_size', fontWeight: 'bold', color: '$text_color' },
  labelWrap: { ...row, marginTop: 6 },
  labelText: { flex: 1, fontSize: '$font_size_tag', textAlign: 'center', color: '$text_color_sub' },
  compareWrap: { ...row, marginTop: 6 },
  contrastLabel: { fontSize: '$font_size_tag', color: '$text_color_sub' },
  contrastValue: { fontSize: '$font_size_tag' },
});
