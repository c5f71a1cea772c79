/*
 * Draws one application as a card: its title, tags, a corner tag for the status and three figures,
 * two of which can be pressed. The card keeps no state and doesn't navigate; the list that draws
 * it passes in both ways out. Codes become words through lookup tables, and a code that isn't in
 * its table leaves its tag out.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import { money } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';
import { CornerTag } from '#/ui/sales/cards/StoreListCard/tags';
import { InvoiceTags } from './InvoiceTags';
import { type InvoicePlan, kindOf, sourceOf } from './records';

interface State {
  name: string;
  color: string;
  /** It isn't valid any more, for a reason. */
  isVoid?: boolean;
}
/**
 * Keyed by the status as a string. A status that isn't listed, such as 3, gives undefined, which
 * hides the corner tag and the reason.
 */
const states: Record<string, State | undefined> = {
  1: { name: '已申请', color: '#FFA001' },
  2: { name: '已开票', color: '#64C494' },
  6: { name: '作废中', color: colors.grey, isVoid: true },
  7: { name: '已作废', color: colors.grey, isVoid: true },
};

interface Props {
  info: InvoicePlan;
  toOrder: () => void;
  /**
   * Leads to the invoices issued for the application, from the third figure.
   */
  toVoiceDetailList: () => void;
}

/** A merchant's application for invoices, with the ways to its orders and to the invoices. */
export function InvoicePlanCard({ info, toOrder, toVoiceDetailList }: Props) {
  // String makes 2 and '2' find the same entry. A missing status looks up 'undefined', which isn't
  // there, so the card shows no status.
  const state = states[String(info.status)];
  return (
    <View style={styles.card}>
      <Text numberOfLines={1} style={styles.title}>
        {info.c_t_string}
      </Text>
      <InvoiceTags kind={kindOf(info.invoice_type)} source={sourceOf(info.type)} />
      <CornerTag
        info={{ name: state?.name }}
        isShowTag={state !== undefined}
        tagBgColor={state?.color}
        marginParentTop={20}
      />
      <View style={styles.figures}>
        <FigureTile nameFirst name="金额" value={`¥${money(info.money_double)}`} style={styles.figure} />
        <FigureTile nameFirst name="订单数" value={info.order_num} style={styles.figure} onPress={toOrder} />
        <FigureTile
          nameFirst
          name="开具发票数"
          value={info.invoice_num}
          style={styles.figure}
          onPress={toVoiceDetailList}
        />
      </View>
      {state?.isVoid && <Text style={styles.reason}>{`作废原因：${info.invalid_remark ?? ''}`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.silver,
    backgroundColor: colors.white,
  },
  title: { marginRight: 72, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  figures: { flexDirection: 'row', marginTop: 8 },
  figure: { flex: 1, minHeight: 44 },
  reason: { fontSize: 12, lineHeight: 18, color: colors.grey },
});
