/*
 * Draws one target as a card: a header with title, tags and a link to more, then the current and
 * total values over a progress bar. The data passes straight from props to the view, with no state
 * kept here; filledWidth alone does a calculation, turning the share reached into the width of the
 * bar. Looks come from the defaults merged with the caller's overrides, and the colour in the data
 * is laid on top for tags and bar. The card reports its layout through onLayout, from which
 * TargetSwiperCard sets its height.
 */
import type { LayoutChangeEvent, StyleProp } from 'react-native';
import { imgUrl } from '#/platform/images';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, FastImage, FittingText, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import type { ImageStyle, ViewStyle } from '#/ui/common/theme/resolve';

export interface TargetCardData {
  titleName?: string;
  tagList?: readonly string[];
  /**
   * The link needs this flag; giving onClickMore alone doesn't show it.
   */
  showMore?: boolean;
  name?: string;
  current?: string | number;
  total?: string | number;
  unitName?: string;
  /** From 0 to 1. */
  process?: number | string;
  timeInfo?: string;
  /** "#" and six digits. */
  color?: string;
  /** Of the part of the bar that isn't reached, in place of a light `color`. */
  barBoxColor?: string;
  /** 3 once the target is reached. */
  status?: number | string;
  /**
   * An empty string counts as missing, and the standard picture is used.
   */
  reachIcon?: string;
}

/**
 * Compared after Number, so the string "3" counts too. The picture depends on this status alone,
 * not on how full the bar is.
 */
const REACHED = 3;

/** Any progress shows at least a tenth of the bar, and none a stub. */
function filledWidth(process: TargetCardData['process']) {
  // Text that isn't a number gives NaN and counts as 0, and more than 1 counts as 1. Rounding
  // leaves two decimals of a percent, so a share below 0.00005 becomes 0 and shows the stub.
  const percent = Math.round(Math.min(Number(process) || 0, 1) * 10_000) / 100;
  // The stub is 12 wide, as wide as the bar is high. Otherwise the range from 0 to 100 is squeezed
  // into 10 to 100: a share of 0.25 gives 0.9 * 25 + 10 = 32.5%, and 1 gives exactly 100%.
  return percent === 0 ? 12 : (`${0.9 * percent + 10}%` as const);
}

interface TargetCardProps {
  data: TargetCardData;
  onClickMore?: () => void;
  /**
   * The height reported leaves out margins, so a vertical margin added to the card wouldn't be
   * counted by whoever sizes a box from it.
   */
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

/** How far someone is from a target. */
export function TargetCard({ data, onClickMore, onLayout, style, styles: overrides }: TargetCardProps) {
  const styles = useStyles(defaults, overrides);
  // Two more hex digits are the opacity: "#3072F6" becomes "#3072F626", about 15% of the colour.
  // That works only with six digits, as a short form or a named colour would turn into an invalid
  // one. Without a color both stay undefined and the bar keeps its styles' own ground.
  const { color, barBoxColor = color && `${color}26`, process = 0 } = data;
  return (
    <View style={[styles.boxView, style]} onLayout={onLayout}>
      {Number(data.status) === REACHED && (
        <FastImage
          source={{ uri: data.reachIcon || imgUrl('icon/target_reached@3x', false) }}
          style={styles.reachIcon as ImageStyle}
        />
      )}
      <View style={styles.headerView}>
        <View style={styles.headerLeft}>
          <Text style={styles.title} numberOfLines={1}>
            {data.titleName}
          </Text>
          <View style={styles.tagBox}>
            {data.tagList?.map(tag => (
              <View key={tag} style={[styles.tagView, { backgroundColor: color }]}>
                <Text style={styles.tagText}>{tag}</Text>
              </View>
            ))}
          </View>
        </View>
        {data.showMore && (
          <TouchableOpacity hitSlop={12} style={styles.moreBox} onPress={onClickMore}>
            <Text style={styles.moreText}>查看详情</Text>
            <CommonIcon
              name="ic_arrow_right"
              size={12}
              color="$text_color_hint"
              style={styles.rightIcon as ViewStyle}
            />
          </TouchableOpacity>
        )}
      </View>
      <View style={styles.bottomView}>
        <Text style={styles.name}>{data.name}</Text>
        <View style={styles.valueView}>
          <FittingText style={[styles.currentText, process === 1 && { color }]}>{data.current}</FittingText>
          <Text style={styles.totalText}>{`${data.total ?? ''}${data.unitName ?? ''}`}</Text>
        </View>
        <View style={styles.row2Box}>
          <View
            style={[styles.barBox, barBoxColor && { backgroundColor: barBoxColor }, styles.cProgressStyle]}
          >
            <View style={[styles.bar, { width: filledWidth(process), backgroundColor: color }]} />
          </View>
          <Text style={styles.timeText}>{data.timeInfo}</Text>
        </View>
      </View>
    </View>
  );
}

const row = { flexDirection: 'row', alignItems: 'center' } as const;
/**
 * Shared by the track and its filled part, so that both keep the same height and rounding.
 */
const bar = { height: 12, borderRadius: '$borderRadius_l' } as const;

/**
 * Empty entries such as cProgressStyle draw nothing by themselves; they are names that overrides
 * can fill. cProgressStyle comes after the track's colour and so wins over it, whereas the width
 * and colour of the filled part come after its style and can't be overridden.
 */
const defaults = CStyleSheet.create({
  boxView: { marginHorizontal: 12, borderRadius: '$borderRadius_xl', backgroundColor: '$container_bg_color' },
  reachIcon: { position: 'absolute', top: 42, right: 84, width: 92, height: 68 },
  headerView: {
    ...row,
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderColor: '$border_color',
  },
  headerLeft: { ...row, flexShrink: 1 },
  title: { flexShrink: 1, fontSize: '$font_size', color: '$text_color' },
  tagBox: row,
  tagView: { marginLeft: 8, paddingHorizontal: 4, borderRadius: '$borderRadius_s' },
  tagText: { fontSize: '$font_size_hint', color: '$text_color_revert' },
  moreBox: { ...row, marginLeft: 8 },
  moreText: { fontSize: '$font_size_tag', color: '$text_color_secondary' },
  rightIcon: {},
  bottomView: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
  name: { fontSize: '$font_size_hint', color: '$text_color' },
  valueView: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', marginTop: 8 },
  currentText: { flexShrink: 1, fontSize: '$font_size_xl', color: '$text_color' },
  totalText: { marginLeft: 8, fontSize: '$font_size_hint', color: '$text_color_secondary' },
  row2Box: {},
  cProgressStyle: {},
  barBox: { ...bar, marginTop: 8 },
  bar,
  timeText: { marginTop: 12, fontSize: '$font_size_hint', color: '$text_color_secondary' },
});
