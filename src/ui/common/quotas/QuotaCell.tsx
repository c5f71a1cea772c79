import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CommonIcon } from '../icons/CommonIcon';
import { CStyleSheet, FittingText, Text, TouchableOpacity, View } from '../primitives';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import type { TextStyle, ViewStyle } from '../theme/resolve';

/** One figure, as services send it. */
export interface Quota {
  name?: string;
  current?: string | number;
  total?: string | number;
  unit?: string;
  current_color?: string;
  total_color?: string;
  current_style?: StyleProp<TextStyle>;
  total_style?: StyleProp<TextStyle>;
  /** Of the bar of a figure that shows its progress. */
  progress_color?: string;
  /** "page" draws an arrow. */
  action_type?: string;
}

export interface QuotaCellProps {
  quota: Quota;
  onQuotaPress?: (quota: Quota) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

export const getValueSeparator = ({ current, total }: Quota) =>
  isEmpty(current) || isEmpty(total) ? '' : '/';

/** The press area around a figure. One without a name leaves its place empty. */
export function QuotaBox({ quota, onQuotaPress, style, children }: QuotaCellProps & { children: ReactNode }) {
  if (isEmpty(quota.name)) return null;
  return (
    <TouchableOpacity activeOpacity={1} style={style} onPress={() => onQuotaPress?.(quota)}>
      {children}
    </TouchableOpacity>
  );
}

export const PageArrow = ({ quota }: { quota: Quota }) =>
  quota.action_type?.toLowerCase() === 'page' && (
    <CommonIcon name="ic_arrow_right" size={12} color="$text_color_secondary" />
  );

export const tinted = (color?: string) => (color ? { color } : undefined);

type ValueStyles = Partial<Record<'current' | 'total' | 'unit', StyleProp<TextStyle>>>;

const valueTexts = (quota: Quota, styles: ValueStyles) => (
  <>
    {!isEmpty(quota.current) && (
      <Text style={[styles.current, tinted(quota.current_color), quota.current_style]}>{quota.current}</Text>
    )}
    {!isEmpty(quota.total) && (
      <Text style={[styles.total, tinted(quota.total_color), quota.total_style]}>
        {getValueSeparator(quota)}
        {quota.total}
      </Text>
    )}
    {!isEmpty(quota.unit) && <Text style={styles.unit}>{quota.unit}</Text>}
  </>
);

/** A figure in one line. */
export function QuotaHorizontal(props: QuotaCellProps) {
  const { quota } = props;
  const styles = useStyles(cStyles, props.styles);
  return (
    <QuotaBox {...props} style={[styles.quotaBox, props.style]}>
      <FittingText style={styles.quotaLine}>
        <Text style={styles.quotaName}>{`${quota.name}：`}</Text>
        {valueTexts(quota, {
          current: styles.quotaCurrent,
          total: styles.quotaTotal,
          unit: styles.quotaUnit,
        })}
      </FittingText>
      <PageArrow quota={quota} />
    </QuotaBox>
  );
}

function QuotaVertical({ nameFirst, ...props }: QuotaCellProps & { nameFirst?: boolean }) {
  const { quota } = props;
  const styles = useStyles(cStyles, props.styles);
  const name = <FittingText style={styles.quotaVerName}>{quota.name}</FittingText>;
  return (
    <QuotaBox {...props} style={[styles.quotaVerBox, props.style]}>
      {nameFirst && name}
      {/* A value that had to shrink stays level with its neighbours. */}
      <View style={[styles.quotaBox, { minHeight: styles.quotaVerBase.lineHeight }]}>
        <FittingText style={[styles.quotaLine, styles.quotaVerBase]}>
          {valueTexts(quota, {
            current: styles.quotaVerCurrent,
            total: [styles.quotaTotal, styles.quotaVerBase],
            unit: styles.quotaUnit,
          })}
        </FittingText>
        <PageArrow quota={quota} />
      </View>
      {!nameFirst && name}
    </QuotaBox>
  );
}

/** A large value above its name. */
export const QuotaVertical1 = (props: QuotaCellProps) => <QuotaVertical {...props} />;
/** A large value under its name. */
export const QuotaVertical2 = (props: QuotaCellProps) => <QuotaVertical {...props} nameFirst />;

export const cStyles = CStyleSheet.create({
  quotaBox: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  quotaLine: { flexShrink: 1 },
  quotaName: { fontSize: '$font_size_sm', color: '$text_color_secondary' },
  quotaCurrent: { fontSize: '$font_size_sm', color: '$text_color' },
  quotaTotal: { fontSize: '$font_size_sm', color: '$text_color_secondary' },
  quotaUnit: { fontSize: '$font_size_sm', color: '$text_color_secondary' },
  quotaVerBox: { height: 100, alignItems: 'center', justifyContent: 'center' },
  quotaVerBase: { lineHeight: 36, fontSize: '$font_size_st' },
  quotaVerCurrent: { fontSize: '$font_size_st', color: '$text_color' },
  quotaVerName: { lineHeight: 20, fontSize: '$font_size_sm', color: '$text_color_secondary' },
});
