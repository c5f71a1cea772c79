import { View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { Item } from '#/ui/sales/formRows/Item';
import { clueOf } from '../clues/shared/clue';
import type { ClueRecord } from '../clues/shared/records';
import { StoreHeader } from './StoreHeader';

interface Params {
  companyId: Id;
}

/** What is known of a merchant whose information isn't collected yet; it can't be edited. */
export default class StoreProfilePage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');

  override componentDidMount() {
    this.checkParams(['companyId']);
  }

  private readonly renderProfile = (store: ClueRecord) => {
    const facts = [
      ['商户类型', store.company_mainType?.map(({ name }) => name).join('，')],
      ['容客量（座位）', store.seat_num],
      ['主营品类', store.main_dish],
      ['经营场景', [store.place, store.place_remark].filter(part => !isEmpty(part)).join(', ')],
    ] as const;
    return (
      <PageScroll>
        <StoreHeader photo={store.facade_pic} name={store.name} companyId={this.companyId} />
        {facts.map(([title, value]) => (
          <Item key={title} title={title} value={value} valueType="cool66" labelLines={2} showLine />
        ))}
        <View style={{ height: 8 }} />
        <Item title="商户地址" value={store.address} valueType="cool66" labelLines={3} showLine />
        <Item title="店主姓名" value={store.store_master} footer={store.phone} valueType="cool66" />
      </PageScroll>
    );
  };

  override render() {
    if (isEmpty(this.companyId)) return null;
    return (
      <SalesPage title="门店资料">
        <AnswerView load={clueOf(this.companyId).load}>{this.renderProfile}</AnswerView>
      </SalesPage>
    );
  }
}
