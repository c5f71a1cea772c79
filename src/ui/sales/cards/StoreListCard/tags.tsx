/*
 * Draws a merchant's tags in three forms: a wrapping row, a single icon and a pill at the card's
 * right edge. For the row, tagsOf decides which tags there are and in what order, and MulTags only
 * draws them and handles presses. Tags and CornerTag take their data straight from props and are
 * placed absolutely, so they take no room in the card's layout and the card has to leave some.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TouchableOpacity } from '#/ui/common/primitives';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { salesServices } from '#/ui/sales/services';
import { colors } from '../../../common/theme/colors';
import { Tag } from '../../Tag';
import { type MerchantListInfo, NES } from './records';
import { type ListTag, tagExplanations, tagsOf } from './storeTags';

interface MulTagsProps {
  info: MerchantListInfo;
  /** 1 a suspected competitor was pressed, 2 a dangerous one. */
  tagClick?: (code: number) => void;
}

/** A merchant's tags, each of which explains itself when it is pressed. */
export function MulTags({ info, tagClick }: MulTagsProps) {
  // The three effects are independent, and one tag may have several. The text shown is also the
  // key of its explanation, so renaming a tag in one place silently loses the toast. A code of 0
  // would count as none; those in use are 1 and 2.
  const press = ({ title = '', code, route }: ListTag) => {
    const explanation = tagExplanations[title];
    if (explanation) salesServices().showToast(explanation);
    if (code) tagClick?.(code);
    if (route) salesServices().goPage(route, { companyId: info.comp_id });
  };
  return (
    <View style={styles.tags}>
      {tagsOf(info).map(tag => (
        <Tag
          key={tag.title}
          text={tag.title ?? ''}
          type={tag.type}
          style={[styles.tag, tag.color ? { backgroundColor: tag.color } : null]}
          onClick={() => press(tag)}
        />
      ))}
    </View>
  );
}

/** The icon in a card's corner that shows how regularly the merchant orders. */
export function Tags({ info: { nes_status } }: { info: Pick<MerchantListInfo, 'nes_status'> }) {
  // A missing status becomes the key "undefined", which finds nothing, and -1 finds an empty
  // string. Both draw no icon, while 0 does draw one.
  const icon = NES[String(nes_status)];
  return icon ? <StaticIcon icon={icon} size={20} style={styles.nes} /> : null;
}

export interface CornerTagProps {
  /**
   * Each reason is drawn in a circle 22 wide, which holds only a very short word.
   */
  info: { name?: string; dropReasons?: readonly string[] };
  isShowTag?: boolean;
  /** Calls for attention beside the tag. */
  isShowMark?: boolean;
  /** Below the top of the card. */
  marginParentTop?: number;
  tagBgColor?: string;
  tagClick?: () => void;
}

/** A tag that hangs on the right edge of its card. */
export function CornerTag({ info, isShowTag, isShowMark, marginParentTop = 0, ...props }: CornerTagProps) {
  // Nothing is drawn unless the caller sets isShowTag, even when there is a name.
  if (!isShowTag) return null;
  const { tagBgColor = red, tagClick } = props;
  return (
    <View style={[styles.corner, { top: marginParentTop }]}>
      {info.dropReasons?.map(reason => (
        <View key={reason} style={styles.reason}>
          <Text style={styles.reasonText}>{reason}</Text>
        </View>
      ))}
      {isShowMark && <StaticIcon icon="icon/icon_zhuyi" />}
      <TouchableOpacity
        hitSlop={6}
        style={[styles.pill, { backgroundColor: tagBgColor }]}
        onPress={() => tagClick?.()}
      >
        <Text style={styles.pillText}>{info.name}</Text>
      </TouchableOpacity>
    </View>
  );
}

/**
 * Has to stand above the styles, which read it while the module loads. CornerTag reads it only
 * when it renders.
 */
const red = '#FA7070';

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap' },
  tag: { marginTop: 3, marginRight: 6 },
  nes: { position: 'absolute', top: 0, right: '3%', zIndex: 1, marginLeft: 4 },
  corner: {
    position: 'absolute',
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 5,
  },
  reason: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: red,
  },
  reasonText: { fontSize: 8, color: colors.white },
  pill: {
    height: 20,
    marginLeft: 1,
    paddingLeft: 10,
    paddingRight: 8,
    justifyContent: 'center',
    borderTopLeftRadius: 20,
    borderBottomLeftRadius: 20,
  },
  pillText: { fontSize: 12, color: colors.white },
});
