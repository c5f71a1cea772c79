/*
 * Draws one case with a header, a content area that can be pressed, and a footer of buttons. The
 * card passes presses on with the caller's own types: the content gives back the whole data, and
 * the footer gets the caller's handler directly. The same style overrides go to the card, to
 * StatusBox and to Footer. Nothing is kept between renders.
 */
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CStyleSheet, FastImage, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { Tag } from '#/ui/common/tags/Tag';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import type { ImageStyle, ViewStyle } from '#/ui/common/theme/resolve';
import { type AfterSaleFooterButton, Footer } from './Footer';
import { StatusBox } from './StatusBox';

/**
 * Rows are keyed by their place in the list, so equal rows may occur together, and a row needs no
 * id.
 */
export interface AfterSaleInfoRow {
  left?: string;
  right?: string;
  /** A short state beside the row. */
  status?: string;
}

export interface AfterSaleCardData<Button extends AfterSaleFooterButton = AfterSaleFooterButton> {
  /** The address of the picture before the name. */
  headerIcon?: string;
  /**
   * Cut to one line and allowed to shrink, so that a long name leaves room for compId and
   * headerRight.
   */
  name?: string;
  compId?: string | number;
  headerRight?: string;
  /** The address of the picture of the goods. */
  uri?: string;
  ssuName?: string;
  format?: string;
  /**
   * Rows appear in the order given; without a list there are none. A row whose status is empty
   * gets no tag.
   */
  list?: readonly AfterSaleInfoRow[];
  /**
   * Stands on the left of the status box, with reason on the right, in statusColor if the box is
   * given one.
   */
  currentStatus?: string;
  statusColor?: string;
  reason?: string;
  /**
   * Footer reads the buttons from the data it is handed; the card itself does not look at them.
   */
  footData?: readonly Button[];
}

interface AfterSaleCardProps<Button extends AfterSaleFooterButton, Data extends AfterSaleCardData<Button>> {
  /**
   * The intersection gives the compiler a place to infer Button from, namely the footData of the
   * value passed. The constraint on Data alone would not do that, and onPressFooter would lose the
   * caller's own button type.
   */
  data: Data & AfterSaleCardData<Button>;
  /**
   * Called for presses on the goods, the rows and the status box. Header and footer lie outside
   * the touchable. The caller gets back the very object it passed in, with any fields of its own.
   */
  onPressContent?: (data: Data) => void;
  onPressFooter?: (button: Button, index: number) => void;
  style?: StyleProp<ViewStyle>;
  /** Of the card, of its status box and of its footer. */
  styles?: StyleOverrides;
}

/** A return, a refund or another case of one ordered item. */
export function Card<Button extends AfterSaleFooterButton, Data extends AfterSaleCardData<Button>>(
  props: AfterSaleCardProps<Button, Data>,
) {
  const { data, onPressContent, onPressFooter } = props;
  // StatusBox and Footer get the raw overrides and not this merged result. A style name that is
  // used in several of the three is therefore overridden in each of them.
  const styles = useStyles(defaults, props.styles);
  return (
    <View style={[styles.card, props.style]}>
      <View style={styles.header}>
        <View style={styles.headerLeft}>
          {data.headerIcon && (
            <FastImage source={{ uri: data.headerIcon }} style={styles.topIcon as ImageStyle} />
          )}
          <Text style={styles.name} numberOfLines={1}>
            {data.name}
          </Text>
          <Text style={styles.compId}>{data.compId}</Text>
        </View>
        <Text style={styles.headerRight}>{data.headerRight}</Text>
      </View>
      <TouchableOpacity activeOpacity={1} style={styles.content} onPress={() => onPressContent?.(data)}>
        <View style={styles.contentTop}>
          <FastImage source={{ uri: data.uri }} style={styles.ssuIcon as ImageStyle} />
          <View style={styles.contentTopRight}>
            <Text style={styles.ssuName}>{data.ssuName}</Text>
            <Text style={styles.format}>{data.format}</Text>
          </View>
        </View>
        <View style={styles.contentMid}>
          {data.list?.map(({ left, right, status }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
            <View key={index} style={styles.midItem}>
              <Text style={styles.midLeftText}>{left}</Text>
              <Text style={styles.midRightText}>{right}</Text>
              {!isEmpty(status) && (
                <Tag data={{ name: status }} style={styles.statusView} textStyle={styles.statusText} />
              )}
            </View>
          ))}
        </View>
        <StatusBox
          left={data.currentStatus}
          right={data.reason}
          color={data.statusColor}
          style={styles.statusBoxStyle}
          styles={props.styles}
        />
      </TouchableOpacity>
      <Footer data={data} onPress={onPressFooter} styles={props.styles} />
    </View>
  );
}

/**
 * Without "as const" the two values would widen to plain strings, which the style types do not
 * accept once they are spread in below.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;

/**
 * The left margin of contentMid, 62, is the 54 of ssuIcon plus the 8 of contentTopRight, so the
 * rows line up with the texts above. These three must change together.
 */
const defaults = CStyleSheet.create({
  card: { padding: 16, borderRadius: '$borderRadius_xl', backgroundColor: '$container_bg_color' },
  header: { ...row, justifyContent: 'space-between' },
  headerLeft: { ...row, gap: 8, flexShrink: 1, marginRight: 8 },
  topIcon: { width: 12, height: 12 },
  name: { flexShrink: 1, fontSize: '$font_size_hint', color: '$text_color' },
  compId: { fontSize: '$font_size_hint', color: '$text_color_sub' },
  headerRight: { fontSize: '$font_size_hint', color: '$text_color' },
  content: { marginTop: 16 },
  contentTop: { flexDirection: 'row' },
  ssuIcon: { width: 54, height: 54, borderRadius: '$borderRadius_s' },
  contentTopRight: { flex: 1, marginLeft: 8 },
  ssuName: { fontSize: '$font_size_sm', color: '$text_color' },
  format: { marginTop: 8, fontSize: '$font_size_hint', color: '$text_color_sub' },
  contentMid: { gap: 8, marginTop: 8, marginLeft: 62 },
  midItem: { ...row, flexWrap: 'wrap' },
  midLeftText: { fontSize: '$font_size_hint', color: '$text_color' },
  midRightText: { flexShrink: 1, marginLeft: 4, fontSize: '$font_size_hint', color: '$text_color_sub' },
  statusView: { marginLeft: 4, backgroundColor: '$waiting_color | 0.15' },
  statusText: { fontSize: '$font_size_tag', color: '$waiting_color' },
  statusBoxStyle: { marginTop: 16 },
});
