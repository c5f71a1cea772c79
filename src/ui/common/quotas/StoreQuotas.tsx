import type { StyleProp } from 'react-native';
import { CommonIcon } from '../icons/CommonIcon';
import { Grid, type GridProps } from '../layout/Grid';
import { CStyleSheet, FittingText, Text, TouchableOpacity, View } from '../primitives';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import type { ViewStyle } from '../theme/resolve';
import { quotaGridFrame } from './metrics';

export interface StoreQuotaData {
  name?: string;
  value?: string | number;
  /** Of the mark before the name. */
  color?: string;
  /** "Page" draws an arrow. */
  jump_type?: string;
  /** Stands after the name, in a badge. */
  change?: string;
}

interface TileSettings {
  /** Of the value. */
  numberOfLines?: number;
  numberOfDescLines?: number;
  styles?: StyleOverrides<typeof storeQuotaStyles>;
}

interface StoreQuotaProps<Data extends StoreQuotaData> extends TileSettings {
  data: Data;
  onPress?: (data: Data) => void;
  style?: StyleProp<ViewStyle>;
}

/** A marked name above a large value. */
export function StoreQuota<Data extends StoreQuotaData>(props: StoreQuotaProps<Data>) {
  const { data, onPress, numberOfLines = 1, numberOfDescLines = 1 } = props;
  const styles = useStyles(storeQuotaStyles, props.styles);
  return (
    <TouchableOpacity
      activeOpacity={1}
      style={[styles.itemWrap, props.style]}
      onPress={() => onPress?.(data)}
    >
      <View style={styles.labelWrap}>
        {data.color ? <View style={[styles.mark, { backgroundColor: data.color }]} /> : null}
        <FittingText style={styles.labelText} numberOfLines={numberOfDescLines}>
          {data.name}
        </FittingText>
        {data.change ? <Text style={styles.change}>{data.change}</Text> : null}
      </View>
      <View style={styles.valueWrap}>
        <FittingText style={styles.valueText} numberOfLines={numberOfLines}>
          {data.value}
        </FittingText>
        {data.jump_type === 'Page' && (
          <CommonIcon name="ic_arrow_right" size={12} color="$text_color_sub" style={{ marginLeft: 2 }} />
        )}
      </View>
    </TouchableOpacity>
  );
}

interface GridStoreQuotasProps<Data extends StoreQuotaData>
  extends Omit<GridProps<Data>, 'renderItem'>,
    TileSettings {}

/** A grid of large values with marked names. */
export function GridStoreQuotas<Data extends StoreQuotaData>(props: GridStoreQuotasProps<Data>) {
  const { onPress, style, styles, numberOfLines, numberOfDescLines, ...grid } = props;
  return (
    <Grid
      columns={3}
      horizontalSpace={25}
      verticalSpace={20}
      {...grid}
      style={[quotaGridFrame, style]}
      renderItem={(data, index) => (
        <StoreQuota
          data={data}
          styles={styles}
          numberOfLines={numberOfLines}
          numberOfDescLines={numberOfDescLines}
          style={{ backgroundColor: '$container_bg_color' }}
          onPress={() => onPress?.(data, index)}
        />
      )}
    />
  );
}

const storeQuotaStyles = CStyleSheet.create({
  itemWrap: { width: '100%', backgroundColor: '$crm_content_bg_color' },
  labelWrap: { flexDirection: 'row', alignItems: 'center' },
  mark: { width: 4, height: 14, marginRight: 8, borderRadius: 3 },
  labelText: { flexShrink: 1, fontSize: '$font_size', color: '$text_color_sub' },
  change: {
    marginLeft: 6,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: '$waiting_color',
    fontSize: '$font_size_tag',
    color: '$waiting_color',
  },
  valueWrap: { flexDirection: 'row', alignItems: 'center', marginTop: 10 },
  valueText: { flexShrink: 1, fontSize: '$font_size_xl', fontWeight: 'bold', color: '$text_color' },
});
