/*
 * Draws one case as a card that can be pressed as a whole. From top to bottom come the time and
 * the type, the two names in the management row, the picture beside the texts and figures, and the
 * status box. The card keeps no state: data fills the parts, and the merged styles shape them.
 */
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { DGridQuotas } from '#/ui/common/quotas/DGridQuotas';
import type { Quota } from '#/ui/common/quotas/QuotaCell';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import { CommonImg } from '../Order/CommonImg';
import { ManageInfo as OrderManageInfo } from '../Order/ManageInfo';
import { StatusBox } from './StatusBox';

export interface AfterSaleV2Data {
  time?: string;
  type_desc?: string;
  /**
   * Goes to the management row as its managementDesc; delivery_name goes there as the
   * distributionDesc.
   */
  supplier_name?: string;
  delivery_name?: string;
  /** The address of a picture. */
  image?: string;
  /**
   * Without a title or a desc its text is left out altogether, so no empty line or margin remains
   * in the column.
   */
  title?: string;
  desc?: string;
  /**
   * Shown in two columns under the texts; a missing or empty list draws no grid.
   */
  detail?: readonly Quota[];
  /** Who has to act now. */
  user_role_str?: string;
  /**
   * Stands on the right of the status box, across from user_role_str; statusColor is passed to the
   * box along with them.
   */
  current_status?: string;
  statusColor?: string;
}

interface AfterSaleCardV2Props {
  data: AfterSaleV2Data;
  /**
   * Gets no arguments, so a caller that needs the case must hold on to it itself.
   */
  onPress?: () => void;
  /** Without a picture the texts begin at the left edge. */
  alignLeftWithoutImg?: boolean;
  /**
   * Passed on to CommonImg, which draws the picture.
   */
  displayLoadErrorImage?: boolean;
  /**
   * Applied after outBox, so it wins over the card's own padding and ground.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Keyed by the names in defaults below, so renaming a style there also changes what callers may
   * override.
   */
  styles?: StyleOverrides<typeof defaults>;
}

/** A case of one ordered item with its figures, as drivers see it. */
export function AfterSaleCardV2(props: AfterSaleCardV2Props) {
  const { data, alignLeftWithoutImg, displayLoadErrorImage } = props;
  const styles = useStyles(defaults, props.styles);
  // Name and total of a figure share one style: an override of textQuota changes both.
  const quotaStyles = { quotaName: styles.textQuota, quotaTotal: styles.textQuota };
  return (
    <TouchableOpacity activeOpacity={1} style={[styles.outBox, props.style]} onPress={props.onPress}>
      <View style={[styles.commonRow, styles.upBox]}>
        <Text style={styles.textTime}>{data.time}</Text>
        <Text style={styles.textStatus}>{data.type_desc}</Text>
      </View>
      <OrderManageInfo
        managementDesc={data.supplier_name}
        distributionDesc={data.delivery_name}
        style={{ marginTop: 8 }}
      />
      <View style={styles.middleBox}>
        <CommonImg
          image={data.image}
          displayLoadErrorImage={displayLoadErrorImage}
          isRenderEmptyWithoutImg={alignLeftWithoutImg}
          style={{ marginRight: 8 }}
        />
        <View style={styles.contentBox}>
          {data.title && <Text style={styles.textTitle}>{data.title}</Text>}
          {data.desc && <Text style={styles.textDesc}>{data.desc}</Text>}
          {!isEmpty(data.detail) && (
            <DGridQuotas
              data={(data.detail ?? []).map(quota => ({ quota, styles: quotaStyles }))}
              columns={2}
              horizontalSpace={0}
              style={styles.quotasBox}
            />
          )}
        </View>
      </View>
      <StatusBox
        left={data.user_role_str}
        right={data.current_status}
        color={data.statusColor}
        style={styles.statusBox}
      />
    </TouchableOpacity>
  );
}

/**
 * Values that begin with "$" are names from the theme, so these styles must go through useStyles
 * before a view can take them.
 */
const defaults = CStyleSheet.create({
  outBox: { padding: 16, backgroundColor: '$container_bg_color' },
  upBox: { justifyContent: 'space-between' },
  commonRow: { flexDirection: 'row', alignItems: 'center' },
  textTime: { fontSize: '$font_size_hint', color: '$text_color_sub' },
  textStatus: { fontSize: '$font_size_hint', color: '$warning_color' },
  middleBox: { flexDirection: 'row', marginTop: 16 },
  contentBox: { flex: 1 },
  textTitle: { fontSize: '$font_size_sm', fontWeight: 'bold', color: '$text_color' },
  textDesc: { marginTop: 4, fontSize: '$font_size_hint', color: '$text_color_sub' },
  quotasBox: { marginTop: 8 },
  textQuota: { fontSize: '$font_size_hint', color: '$text_color' },
  statusBox: { marginTop: 16 },
});
