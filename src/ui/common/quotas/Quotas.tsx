import { useMemo } from 'react';
import type { StyleProp } from 'react-native';
import { windowWidth } from '#/platform/screen';
import { GuideWrapper } from '../guide/GuideWrapper';
import { Grid, type GridProps } from '../layout/Grid';
import { CStyleSheet, GHScrollView } from '../primitives';
import { mergeStyles } from '../theme/mergeStyles';
import type { ViewStyle } from '../theme/resolve';
import { cardMetrics, quotaGridFrame } from './metrics';
import { type QuotaData, QuotaTile, type QuotaTileProps } from './QuotaTile';

const { margin, padding } = cardMetrics;
const GAP = 8;
const LEAST_WIDTH = 64;

/** Up to four tiles share the strip; of more, the fifth looks in. */
function tileWidth(count: number) {
  const room = windowWidth - 2 * margin - padding;
  return count > 4 ? (2 * (room - 32)) / 9 : (room - padding - GAP * (count - 1)) / count;
}

interface QuotasProps {
  data?: readonly QuotaData[];
  onPress?: (quota: QuotaData, index: number) => void;
  onScrollBeginDrag?: (data: readonly QuotaData[]) => void;
  itemWidth?: number;
  itemStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  plain?: boolean;
}

/** A strip of figures that scrolls sideways. */
export function Quotas({ data = [], onPress, onScrollBeginDrag, plain, ...props }: QuotasProps) {
  if (data.length === 0) return null;
  const width = Math.max(props.itemWidth ?? tileWidth(data.length), LEAST_WIDTH);
  const frame = [styles.strip, props.style];
  const tiles = data.map((quota, index) => {
    const tile = (
      <QuotaTile
        // biome-ignore lint/suspicious/noArrayIndexKey: two figures may have the same name
        key={index}
        data={quota}
        plain={plain}
        style={[props.itemStyle, { width }]}
        onPress={() => onPress?.(quota, index)}
      />
    );
    if (plain) return tile;
    return (
      <GuideWrapper key={tile.key} elementType="store-quota" elementKey={quota.name_en} elementData={quota}>
        {tile}
      </GuideWrapper>
    );
  });
  const strip = (
    <GHScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={plain && frame}
      contentContainerStyle={{ gap: GAP, paddingHorizontal: padding }}
      onScrollBeginDrag={() => onScrollBeginDrag?.(data)}
    >
      {tiles}
    </GHScrollView>
  );
  if (plain) return strip;
  return (
    <GuideWrapper elementType="store-quotas" style={frame}>
      {strip}
    </GuideWrapper>
  );
}

interface GridQuotasProps
  extends Omit<GridProps<QuotaData>, 'renderItem'>,
    Pick<QuotaTileProps, 'styles' | 'numberOfLines' | 'plain'> {}

/** A grid of figures. */
export function GridQuotas({
  onPress,
  style,
  styles: overrides,
  numberOfLines,
  plain,
  ...grid
}: GridQuotasProps) {
  const tileStyles = useMemo(() => mergeStyles(gridTileStyles, overrides), [overrides]);
  return (
    <Grid
      horizontalSpace={5}
      verticalSpace={12}
      {...grid}
      style={[quotaGridFrame, style]}
      renderItem={(quota, index) => (
        <QuotaTile
          data={quota}
          plain={plain}
          numberOfLines={numberOfLines}
          styles={tileStyles}
          onPress={() => onPress?.(quota, index)}
        />
      )}
    />
  );
}

const gridTileStyles = CStyleSheet.create({
  compareWrap: { marginTop: 3 },
  labelWrap: { marginTop: 2 },
  valueText: { fontSize: '$font_size_md' },
  labelText: { fontSize: '$font_size_hint', lineHeight: 17 },
});

const styles = CStyleSheet.create({ strip: { marginTop: 16, marginBottom: 4 } });
