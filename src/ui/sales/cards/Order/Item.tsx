/*
 * Lays out one line of an order as a row: the picture, then the texts, then the price above the
 * number. The middle box takes the free width, which pushes the right box to the edge. The text
 * and box styles come from `stylesItem` merged with the caller's overrides, while `style` goes to
 * the outer box alone.
 */
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import { CommonImg } from './CommonImg';
import { CommonTags, type OrderTags } from './CommonTags';
import { HumpPrice } from './HumpPrice';

export interface OrderItemData {
  /** The address of the picture. */
  img?: string;
  name?: string;
  /**
   * Left out together with its top margin when empty, so the tags move up under the name.
   */
  format?: string;
  tags?: OrderTags;
  /**
   * Handed to HumpPrice as it is, which draws nothing for an empty price.
   */
  price?: number | string;
  /** Shown as it comes. */
  num?: number | string;
}

interface ItemProps {
  data: OrderItemData;
  displayLoadErrorImage?: boolean;
  /** Without a picture the texts begin at the left edge. */
  alignLeftWithoutImg?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Typed after `stylesItem`, so its keys are what callers rely on: Order passes `textTitle` and
   * `textDesc`.
   */
  styles?: StyleOverrides<typeof stylesItem>;
}

/** One kind of goods in an order. */
export function Item({ data, displayLoadErrorImage, alignLeftWithoutImg, ...props }: ItemProps) {
  const styles = useStyles(stylesItem, props.styles);
  return (
    <View style={[styles.outBox, props.style]}>
      <CommonImg
        image={data.img}
        displayLoadErrorImage={displayLoadErrorImage}
        isRenderEmptyWithoutImg={alignLeftWithoutImg}
        style={{ marginRight: 8 }}
      />
      <View style={styles.middleBox}>
        <Text style={styles.textTitle} numberOfLines={1}>
          {data.name}
        </Text>
        {!isEmpty(data.format) && <Text style={styles.textDesc}>{data.format}</Text>}
        <CommonTags data={data.tags} style={styles.tags} />
      </View>
      <View style={styles.rightBox}>
        <HumpPrice price={data.price} style={{ color: '$text_color' }} />
        <Text style={styles.textDesc}>{data.num}</Text>
      </View>
    </View>
  );
}

/**
 * `textDesc` styles both the format and the number, so an override or a change here reaches both.
 */
export const stylesItem = CStyleSheet.create({
  outBox: { flexDirection: 'row' },
  middleBox: { flex: 1 },
  textTitle: { fontSize: '$font_size_sm', color: '$text_color' },
  textDesc: { marginTop: 4, fontSize: '$font_size_hint', color: '$text_color_sub' },
  tags: { marginTop: 4 },
  rightBox: { marginLeft: 8, alignItems: 'flex-end' },
});
