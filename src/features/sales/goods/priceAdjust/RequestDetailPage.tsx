import { StyleSheet, View } from 'react-native';
import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { Facts } from '#/features/sales/blocks/facts/Facts';
import { LabelledRow } from '#/features/sales/blocks/facts/LabelledRow';
import { StatusRow } from '#/features/sales/blocks/facts/StatusRow';
import { PhotoGrid } from '#/features/sales/blocks/photos/PhotoGrid';
import { ReviewBar } from '#/features/sales/blocks/ReviewBar';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { GoodsPrice } from './GoodsPrice';
import { priceAdjustOperations } from './operations';
import { goodsOf, OPEN, type PriceRequest, stateOf } from './records';

const { getAdjustDetail, adjustPriceReview } = callsOf(priceAdjustOperations);

const question = {
  question: '审核后本次调价结果将不能修改',
  answers: { yes: '知道了', no: '再看看' },
};
const decisions = [
  { ...question, name: '不同意', value: 0, isPlain: true },
  { ...question, name: '同意调价', value: 1, isMain: true },
];

interface Params {
  id: Id;
}

/** A request for another price, about which a manager decides here. */
export default class RequestDetailPage extends PageBase<Params> {
  private readonly id = this.getParam('id');

  private readonly load = () => getAdjustDetail({ id: this.id });
  private readonly decide = (status: number) => adjustPriceReview({ id: this.id, status });

  private readonly renderRequest = (request: PriceRequest) => (
    <>
      <PageScroll contentContainerStyle={styles.cards}>
        <StatusRow {...stateOf(request)} />
        <DetailCard title="调价信息">
          <GoodsPrice {...goodsOf(request)} />
          <View style={styles.line} />
          <Facts
            facts={[
              ['原价：', request.original_price_desc],
              ['包规金额：', request.total_price_desc],
            ]}
          />
        </DetailCard>
        <DetailCard>
          <Facts
            facts={[
              ['申请时间：', request.apply_time],
              ['调价让利：', request.bonus],
              ['调价原因：', request.reason],
            ]}
          />
          {!isEmpty(request.img_urls) && (
            <LabelledRow label="照片凭证:">
              <PhotoGrid images={request.img_urls} size={48} />
            </LabelledRow>
          )}
          <LabelledRow label="凭证金额：" value={`￥${request.market_price ?? ''}`} />
          <Facts hidesEmpty facts={[['拒绝原因：', request.refuse_reason]]} />
        </DetailCard>
        <DetailCard title="商户信息">
          <Facts
            facts={[
              ['商户名称：', request.company_name],
              ['商户ID：', request.company_id],
              ['商户类型：', request.company_class],
              ['当前调价：', request.company_adjust_desc],
            ]}
          />
        </DetailCard>
        <DetailCard title="销售信息">
          <Facts
            facts={[
              ['销售姓名：', request.apply_name],
              ['当前调价：', request.bd_today_adjust_desc],
              ['当前资金：', request.funds_pool_desc],
            ]}
          />
        </DetailCard>
      </PageScroll>
      {sessionInfo.app.isManager && request.adjust_status === OPEN && (
        <ReviewBar decisions={decisions} send={this.decide} done="审核完成" />
      )}
    </>
  );

  override render() {
    return (
      <SalesPage title="商品调价详情">
        <AnswerView load={this.load}>{this.renderRequest}</AnswerView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  cards: { gap: 12 },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: colors.silver },
});
