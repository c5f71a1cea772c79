import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CommonIcon } from '../icons/CommonIcon';
import { Grid, type GridProps } from '../layout/Grid';
import { CStyleSheet, FittingText, TouchableOpacity, View } from '../primitives';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import type { ViewStyle } from '../theme/resolve';
import { quotaGridFrame } from './metrics';

export interface AttentionQuotaData {
  name?: string;
  sub_label?: string;
  value?: string | number;
  /** "Page" draws an arrow. */
  jump_type?: string;
}

interface TileSettings {
  /** Of the second name and of the value. */
  numberOfLines?: number;
  /** Keeps the row of an empty value, with the arrow in it. Otherwise the name gets the arrow. */
  keepValueRow?: boolean;
  styles?: StyleOverrides<typeof attentionQuotaStyles>;
}

interface AttentionQuotaProps<Data extends AttentionQuotaData> extends TileSettings {
  data: Data;
  onPress?: (data: Data) => void;
  style?: StyleProp<ViewStyle>;
}

/** Something to look after: its name above its value, in a box. */
export function AttentionQuota<Data extends AttentionQuotaData>(props: AttentionQuotaProps<Data>) {
  const { data, onPress, numberOfLines = 1, keepValueRow } = props;
  const styles = useStyles(attentionQuotaStyles, props.styles);
  const hasValueRow = keepValueRow || !isEmpty(data.value);
  const arrow = data.jump_type === 'Page' && (
    <CommonIcon name="ic_arrow_right" size={12} color="$text_color_sub" />
  );
  return (
    <TouchableOpacity
      activeOpacity={1}
      style={[styles.itemWrap, props.style]}
      onPress={() => onPress?.(data)}
    >
      <View style={styles.row}>
        <FittingText style={styles.labelText}>{data.name}</FittingText>
        {!hasValueRow && arrow}
      </View>
      {!isEmpty(data.sub_label) && (
        <View style={[styles.row, styles.below]}>
          <FittingText style={styles.subLabelText} numberOfLines={numberOfLines}>
            {data.sub_label}
          </FittingText>
        </View>
      )}
      {hasValueRow && (
        <View style={[styles.row, styles.below]}>
          <FittingText style={styles.valueText} numberOfLines={numberOfLines}>
            {data.value}
          </FittingText>
          {arrow}
        </View>
      )}
    </TouchableOpacity>
  );
}

interface GridAttentionQuotasProps<Data extends AttentionQuotaData>
  extends Omit<GridProps<Data>, 'renderItem'>,
    TileSettings {}

/** A grid of boxes with what needs attention. */
export function GridAttentionQuotas<Data extends AttentionQuotaData>(props: GridAttentionQuotasProps<Data>) {
  const { onPress, style, styles, numberOfLines, keepValueRow, ...grid } = props;
  return (
    <Grid
      columns={3}
      horizontalSpace={8}
      verticalSpace={16}
      {...grid}
      style={[quotaGridFrame, style]}
      renderItem={(data, index) => (
        <AttentionQuota
          data={data}
          styles={styles}
          numberOfLines={numberOfLines}
          keepValueRow={keepValueRow}
          onPress={() => onPress?.(data, index)}
        />
      )}
    />
  );
}

const attentionQuotaStyles = CStyleSheet.create({
  itemWrap: { flexGrow: 1, padding: 8, backgroundColor: '$crm_content_bg_color' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  below: { marginTop: 8 },
  labelText: { flexShrink: 1, fontSize: '$font_size', color: '$text_color_secondary' },
  subLabelText: { flexShrink: 1, fontSize: '$font_size_hint', color: '$text_color_sub' },
  valueText: { flexShrink: 1, fontSize: '$font_size_xl', fontWeight: 'bold', color: '$text_color' },
});
