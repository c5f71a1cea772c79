import type { StyleProp } from 'react-native';
import { CellRow, type CellRowProps } from '#/ui/common/display/CellRow';
import { CStyleSheet, FastImage, Text, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import type { ImageStyle, ViewStyle } from '#/ui/common/theme/resolve';

type Figure = string | number;

export interface GMVRankData {
  rank?: Figure;
  randUnit?: string;
  /** The distance to the rank before. */
  lastDesc?: string;
  last?: Figure;
  lastUnit?: string;
  /** The distance to the rank after. */
  nextDesc?: string;
  next?: Figure;
  nextUnit?: string;
  /** The address of a picture. */
  uri?: string;
}

interface GMVRankCardProps {
  data: GMVRankData;
  header?: CellRowProps;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof defaults>;
}

/** Someone's place among all who sell. */
export function GMVRankCard({ data, header = {}, style, styles: overrides }: GMVRankCardProps) {
  const styles = useStyles(defaults, overrides);
  const distance = (desc?: string, number?: Figure, unit?: string) => (
    <>
      <Text style={styles.des}>{desc}</Text>
      <Text style={styles.number}>{number}</Text>
      <Text style={styles.des}>{unit}</Text>
    </>
  );
  return (
    <View style={[styles.warp, style]}>
      <CellRow showLine {...header} style={[{ borderRadius: '$borderRadius_xl' }, header.style]} />
      {data.uri && (
        <FastImage source={{ uri: data.uri }} resizeMode="contain" style={styles.image as ImageStyle} />
      )}
      <View style={styles.body}>
        <View style={styles.left}>
          <Text style={styles.rank}>
            {data.rank}
            <Text style={styles.rankUnit}>{data.randUnit}</Text>
          </Text>
          <View style={styles.last}>{distance(data.lastDesc, data.last, data.lastUnit)}</View>
          <View style={styles.next}>{distance(data.nextDesc, data.next, data.nextUnit)}</View>
        </View>
      </View>
    </View>
  );
}

const defaults = CStyleSheet.create({
  warp: { borderRadius: '$borderRadius_xl', overflow: 'hidden', backgroundColor: '$container_bg_color' },
  body: { minHeight: 121, flexDirection: 'row', paddingHorizontal: 16, paddingTop: 16, paddingBottom: 27 },
  left: { flex: 1 },
  rank: { fontSize: 26, fontWeight: 'bold', color: '$text_color' },
  rankUnit: { fontSize: '$font_size' },
  last: { flexDirection: 'row', marginTop: 16 },
  next: { flexDirection: 'row', alignItems: 'center', marginTop: 12 },
  des: { fontSize: '$font_size_hint', color: '$text_color_sub' },
  number: { marginHorizontal: 4, fontWeight: 'bold', color: '$text_color' },
  image: { width: 98, height: 98 },
});
