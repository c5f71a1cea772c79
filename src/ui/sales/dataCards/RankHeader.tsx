import type { StyleProp } from 'react-native';
import { STATIC_IMG_PREFIX } from '#/platform/images';
import { Carousel } from '#/ui/common/carousel/Carousel';
import { CStyleSheet, FastImage, FittingText, Text, TouchableOpacity, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import type { ViewStyle } from '../../common/theme/resolve';
import { StaticIcon } from '../StaticIcon';

export interface Ranking {
  id: string | number;
  /** The name of a static image, or an address. */
  icon?: string;
  name_cn?: string;
  sub_name?: string;
  /** The heads of the first three. */
  top3_list?: readonly { head_img?: string }[];
}

interface RankHeaderProps<Entry extends Ranking> {
  data?: readonly Entry[];
  onPress?: (ranking: Entry, index: number) => void;
  style?: StyleProp<ViewStyle>;
}

const HEIGHT = 66;
const crowns = ['icon_first_crown_entry', 'icon_second_crown_entry', 'icon_third_crown_entry'];

/** Rankings with their first three, one after the other. */
export function RankHeader<Entry extends Ranking>({ data = [], onPress, style }: RankHeaderProps<Entry>) {
  if (data.length === 0) return null;
  return (
    <View style={style}>
      <Carousel vertical height={HEIGHT} loop={data.length > 1} showIndicators={false}>
        {data.map((ranking, index) => (
          <TouchableOpacity
            key={ranking.id}
            activeOpacity={1}
            style={styles.slide}
            onPress={() => onPress?.(ranking, index)}
          >
            <View style={styles.names}>
              <View style={styles.row}>
                <StaticIcon icon={ranking.icon} size={20} style={styles.icon} />
                <FittingText style={styles.name}>{ranking.name_cn}</FittingText>
              </View>
              <Text numberOfLines={1} style={styles.subName}>
                {ranking.sub_name}
              </Text>
            </View>
            {ranking.top3_list?.map(({ head_img }, rank) => (
              <FastImage
                // biome-ignore lint/suspicious/noArrayIndexKey: a head is its rank
                key={rank}
                resizeMode="cover"
                source={{ uri: `${STATIC_IMG_PREFIX}icon/${crowns[rank] ?? crowns[2]}@3x.png` }}
                style={[styles.crown, rank > 0 && styles.next]}
              >
                <StaticIcon icon={head_img} size={34} resizeMode="cover" style={styles.head} />
              </FastImage>
            ))}
            <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={14} style={styles.arrow} />
          </TouchableOpacity>
        ))}
      </Carousel>
    </View>
  );
}

const styles = CStyleSheet.create({
  slide: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  names: { flex: 1, marginRight: 8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { borderRadius: 10 },
  name: { flexShrink: 1, marginLeft: 8, fontSize: 14, color: colors.ink },
  subName: { marginTop: 6, fontSize: 12, color: colors.grey },
  crown: {
    width: 41,
    height: 47,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 3,
    paddingRight: 1,
  },
  next: { marginLeft: 4 },
  head: { borderRadius: 17 },
  arrow: { marginLeft: 8 },
});
