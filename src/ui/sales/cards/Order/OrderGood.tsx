/*
 * Draws one kind of goods with its seller, picture, texts, price lines and extras, and below them
 * a foot with a status and the actions. The goods and its extras share the same form of price
 * lines, drawn by one helper. The foot appears only when there is a status text, a button name or
 * an operation element. Card, status and button each have a callback of their own, and the status
 * can be pressed only when it has somewhere to lead.
 */
import { createElement, type FunctionComponent, isValidElement, type ReactElement } from 'react';
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { Button, type ButtonProps } from '#/ui/common/Button';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import { CommonImg } from './CommonImg';
import { CommonTags, type OrderTags } from './CommonTags';
import { ManageInfo } from './ManageInfo';

/**
 * One line of tags and text. The text is shown as it comes, without the splitting that HumpPrice
 * does.
 */
export interface PriceLine {
  tag?: OrderTags;
  text?: string;
  color?: string;
}

/**
 * With both texts it reads "desc: label", such as "缺货: 补发中"; without `desc` the colon goes too.
 */
interface OrderGoodStatus {
  label?: string;
  desc?: string;
  /** The status can be pressed when it leads somewhere. */
  jump_content?: string;
}

/**
 * What the goods and its extras have in common, which lets `priceLines` serve both.
 */
interface GoodPart {
  name?: string;
  tags?: OrderTags;
  item_num?: readonly PriceLine[];
}

export interface OrderGoodData extends GoodPart {
  /** The address of the picture. */
  img?: string;
  /**
   * Shown under the name, and left out when empty.
   */
  format?: string;
  /** What belongs to it, such as gifts. */
  extra?: readonly GoodPart[];
  status?: OrderGoodStatus;
  supplier_name?: string;
  delivery_name?: string;
}

interface OrderGoodProps {
  data: OrderGoodData;
  /** Without a picture the texts begin at the left edge. */
  alignLeftWithoutImg?: boolean;
  displayLoadErrorImage?: boolean;
  /**
   * Both the text of the button and the switch for it: without a name no button is drawn, whatever
   * `btnType` says.
   */
  btnName?: string;
  btnType?: ButtonProps['type'];
  /** Stands before the button. */
  OperationElement?: ReactElement | FunctionComponent;
  onPress?: () => void;
  /**
   * Receives the status object from the data itself, so the caller can read `jump_content` from
   * it.
   */
  onPressStatus?: (status: OrderGoodStatus) => void;
  onPressBtn?: () => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Typed after `defaults` below; the styles in `own` cannot be overridden.
   */
  styles?: StyleOverrides<typeof defaults>;
}

/** One kind of goods in an order, with what happens to it and what can be done. */
export function OrderGood(props: OrderGoodProps) {
  const { data, btnName, btnType = 'ghost-primary', OperationElement, onPressStatus } = props;
  const styles = useStyles(defaults, props.styles);
  // The empty status lets the fields below be read when the goods have none; they are then
  // undefined and count as absent.
  const { status = {}, extra = [] } = data;
  // Governs both the press and the arrow, so the arrow shows exactly when the status reacts.
  const canJump = !isEmpty(status.jump_content);
  // `jump_content` does not count here: a target without label or description has no text to press
  // and brings no foot by itself. Boolean keeps the mixed values, such as a string or a component,
  // from being rendered by the `&&` below.
  const hasFoot = Boolean(status.label || status.desc || btnName || OperationElement);

  // Defined inside the component because it uses the merged `styles`. Missing lines default to an
  // empty list and draw nothing, so callers need no check.
  const priceLines = (lines: readonly PriceLine[] = []) =>
    lines.map(({ tag, text, color }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place
      <View key={index} style={styles.priceBox}>
        <CommonTags data={tag} />
        <Text style={[styles.textPrice, color ? { color } : null]}>{text}</Text>
      </View>
    ));

  // An `activeOpacity` of 1 keeps the card from dimming when pressed. In the foot, a ready element
  // is placed as it is, and anything else that is set is taken for a component and created without
  // props, so it must not depend on any. With only a button name the status side stays in place
  // but empty, and `space-between` still holds the button at the right.
  return (
    <TouchableOpacity activeOpacity={1} style={[styles.outBox, props.style]} onPress={props.onPress}>
      <ManageInfo
        managementDesc={data.supplier_name}
        distributionDesc={data.delivery_name}
        style={styles.manageInfo}
      />
      <View style={styles.mainBox}>
        <CommonImg
          image={data.img}
          displayLoadErrorImage={props.displayLoadErrorImage}
          isRenderEmptyWithoutImg={props.alignLeftWithoutImg}
          style={{ marginRight: 8 }}
        />
        <View style={styles.contentBox}>
          <Text style={styles.textTitle}>{data.name}</Text>
          {!isEmpty(data.format) && <Text style={styles.textDesc}>{data.format}</Text>}
          <CommonTags data={data.tags} style={{ marginTop: 4 }} />
          {priceLines(data.item_num)}
          {extra.map(({ name, tags, item_num }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a part is its place
            <View key={index}>
              <View style={styles.extraTitleBox}>
                <CommonTags data={tags} />
                <Text style={[styles.textTitle, { flexShrink: 1 }]}>{name}</Text>
              </View>
              {priceLines(item_num)}
            </View>
          ))}
        </View>
      </View>
      {hasFoot && (
        <View style={styles.bottomBox}>
          <TouchableOpacity
            disabled={!canJump}
            style={styles.statusBox}
            onPress={() => onPressStatus?.(status)}
          >
            <Text style={styles.textStatus}>
              {status.desc && `${status.desc}: `}
              {status.label}
            </Text>
            {canJump && <CommonIcon name="ic_arrow_right" size={12} color="$text_color_sub" />}
          </TouchableOpacity>
          <View style={styles.operationBox}>
            {isValidElement(OperationElement) || !OperationElement
              ? OperationElement
              : createElement(OperationElement as FunctionComponent)}
            {btnName && (
              <Button type={btnType} style={own.button} textStyle={own.buttonText} onPress={props.onPressBtn}>
                {btnName}
              </Button>
            )}
          </View>
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * Passed to Button to fit it into the foot.
 */
const own = CStyleSheet.create({
  button: { height: 28, paddingHorizontal: 12 },
  buttonText: { fontSize: '$font_size_hint' },
});

/**
 * `as const` keeps "row" and "center" as literal types; widened to string they would no longer fit
 * a style. Being spread, it can be overruled by keys that follow it.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const;

/**
 * The margins sit on the parts that may be missing, such as `manageInfo` and `bottomBox`, so a
 * part that is not drawn leaves no gap.
 */
const defaults = CStyleSheet.create({
  outBox: { padding: 16, backgroundColor: '$container_bg_color' },
  manageInfo: { marginBottom: 12 },
  mainBox: { flexDirection: 'row' },
  contentBox: { flex: 1 },
  textTitle: { fontSize: '$font_size_sm', fontWeight: 'bold', color: '$text_color' },
  textDesc: { marginTop: 4, fontSize: '$font_size_hint', color: '$text_color_sub' },
  priceBox: { ...row, gap: 4, marginTop: 4 },
  textPrice: { flexShrink: 1, fontSize: '$font_size_hint', color: '$text_color' },
  extraTitleBox: { ...row, gap: 4, marginTop: 12 },
  bottomBox: { ...row, justifyContent: 'space-between', marginTop: 12 },
  statusBox: { ...row, flexShrink: 1, gap: 4, marginRight: 8 },
  textStatus: { flexShrink: 1, fontSize: '$font_size_hint', color: '$text_color_sub' },
  operationBox: { ...row, gap: 8 },
});
