/*
 * Shows one request for another price and lets the user make it again. `load` fetches it by the
 * `id` among the page's parameters, `AnswerView` hands it to `renderRequest`, and `repeat` sends
 * it on together with the area from the parameters. An answer without records becomes an empty
 * request, so the drawing code has to cope with any field being undefined.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { Facts } from '#/features/sales/blocks/facts/Facts';
import { momentText } from '#/features/sales/blocks/facts/momentText';
import { StatusRow } from '#/features/sales/blocks/facts/StatusRow';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { bottomHeight } from '#/platform/screen';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { Good } from '#/ui/common/cards/Good/Good';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { money } from '../priceAdjust/shared/prices';
import { clickFields, recordsOf } from './areaPrices';
import { areaPricesOperations } from './operations';
import type { AreaRequest, SaleArea } from './records';

const { distGetAdjustDetail } = callsOf(areaPricesOperations);

/**
 * What a buyer saves on one `ssu_format`: from 1.8 to 1.5 with an `ssu_fp` of 10, that is 0.3 × 10
 * = 3. A raised price gives a negative amount.
 */
function savingOf({ original_price, apply_price, ssu_fp, ssu_format }: AreaRequest) {
  const saving = (Number(original_price) - Number(apply_price)) * Number(ssu_fp);
  // An undefined price or `ssu_fp` turns the whole sum into NaN. The empty text then stands for
  // "nothing to show" in the facts.
  if (Number.isNaN(saving) || isEmpty(ssu_format)) return '';
  return `${money(saving).replace('￥', '￥ ')}/${ssu_format}`;
}

/**
 * Takes the place of the colour that comes with the status when there is a reason for refusal.
 */
const refused = colors.red;

/**
 * Both may be absent, so what reads them has to allow for undefined.
 */
interface Params {
  id?: Id;
  areaInfo?: SaleArea;
}

/** A request for another price in a sale area, which can be made again. */
export default class RequestDetailPage extends PageBase<Params> {
  /**
   * `recordsOf` gives a list, of which only the first record counts. The empty object keeps an
   * answer without records from failing in `renderRequest`.
   */
  private readonly load = async () =>
    recordsOf(await distGetAdjustDetail({ id: this.getParam('id') })).at(0) ?? {};

  /**
   * The area comes from the parameters, not from the request, so whoever opens this page has to
   * pass `areaInfo` for the next page to get it. The parameters are the same as those the list
   * page sends for a repeat.
   */
  private repeat(request: AreaRequest) {
    this.clickTrace(salesClickIds.ViewDistPriceAdjustDetail.agjustAgain, clickFields());
    const { areaInfo } = this.params ?? {};
    this.goPage('ViewDistPriceAdjustEdit', { areaInfo, item: request, fromType: 'history' });
  }

  /**
   * An arrow function in a field, because it is handed to `AnswerView` as it is and still needs
   * `this`.
   */
  private readonly renderRequest = (request: AreaRequest) => {
    const { status, refuse_reason, area_company_count: merchants } = request;
    // The reason alone decides which status row shows: with one, the row says 已拒绝 in red, whatever
    // `status` holds, and can explain itself in a native alert.
    const reason = refuse_reason?.label;
    // A merchant count of 0, '0' or null becomes an empty text, to be left out by `hidesEmpty`.
    // The monthly count instead falls back to '-次', which isn't empty. Without a `sku_id`, as in
    // the empty request, there is no goods to ask for again and the bottom bar is left out.
    return (
      <>
        <ScrollView contentContainerStyle={styles.cards}>
          {isEmpty(reason) ? (
            <StatusRow text={status?.label} color={status?.color} />
          ) : (
            <StatusRow
              text="已拒绝"
              color={refused}
              explain={() =>
                nativeBridge.alert({
                  title: '拒绝原因',
                  msg: reason,
                  buttons: [{ name: '知道了', key: 'confirm', textColor: colors.blue }],
                })
              }
            />
          )}
          <DetailCard title="调价信息">
            <View style={styles.line} />
            <Good data={request} showType={{ hideTime: true, hideTags: true }} style={styles.goods} />
            <Facts
              hidesEmpty
              facts={[
                ['申请时间', momentText(request.c_t)],
                ['开始时间', momentText(request.adjust_start_time)],
                ['结束时间', momentText(request.adjust_end_time)],
                ['调价让利', savingOf(request)],
                ['当月调价', `${request.areaAdjustPriceCount ?? '-'}次`],
              ]}
            />
          </DetailCard>
          <DetailCard title="售卖区信息">
            <View style={styles.line} />
            <Facts
              hidesEmpty
              labelWidth={112}
              facts={[
                ['生效售卖区', request.area_name],
                ['预计覆盖商户数', Number(merchants) === 0 ? '' : merchants],
              ]}
            />
          </DetailCard>
        </ScrollView>
        {request.sku_id !== undefined && (
          <View style={styles.bar}>
            <Button type="outlined" style={styles.button} onPress={() => this.repeat(request)}>
              再次调价
            </Button>
          </View>
        )}
      </>
    );
  };

  override render() {
    return (
      <SalesPage white title="商品调价详情">
        <AnswerView load={this.load}>{this.renderRequest}</AnswerView>
      </SalesPage>
    );
  }
}

/**
 * In `bar` the more specific `paddingBottom` wins over `paddingVertical`: 8 above, and 8 plus
 * `bottomHeight` below.
 */
const styles = StyleSheet.create({
  cards: { gap: 12, paddingBottom: 12 },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: colors.silver },
  // The card has a margin of its own.
  goods: { marginHorizontal: -16, marginTop: -12, paddingBottom: 0 },
  bar: {
    alignItems: 'flex-end',
    paddingVertical: 8,
    paddingHorizontal: 16,
    paddingBottom: 8 + bottomHeight,
    backgroundColor: colors.white,
  },
  button: { height: 32, paddingHorizontal: 16 },
});
