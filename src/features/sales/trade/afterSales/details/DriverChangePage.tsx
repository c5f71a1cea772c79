import { StyleSheet } from 'react-native';
import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { Facts } from '#/features/sales/blocks/facts/Facts';
import { isEmpty } from '#/platform/functions';
import { money } from '#/platform/numbers';
import { PageScroll } from '#/shell/common/PageScroll';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { DriverRow } from './DriverRow';
import type { ReturnedGoods, ReturnRecord } from './records';
import { joined } from './texts';

const yuan = (amount: ReturnRecord['real_amount']) => (isEmpty(amount) ? '' : `¥${money(amount)}`);

/** Room for the longest one. */
const LABEL_WIDTH = 85;

interface Params {
  returnDict: ReturnRecord;
  items: ReturnedGoods[];
}

/** What a driver has changed about a return when he fetched the goods. */
export default class DriverChangePage extends PageBase<Params> {
  private readonly isKnown = this.checkParams(['returnDict', 'items']);
  private readonly record: ReturnRecord = this.getParam('returnDict') || {};
  private readonly items: ReturnedGoods[] = this.getParam('items') || [];

  override render() {
    const { record } = this;
    return (
      <SalesPage title="司机改单">
        {this.isKnown && (
          <PageScroll contentContainerStyle={styles.cards}>
            {this.items.map((goods, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the list tells no two lines apart
              <DetailCard key={index}>
                <Facts
                  hidesEmpty
                  labelWidth={LABEL_WIDTH}
                  facts={[
                    ['原退款金额:', yuan(goods.apply_amount)],
                    ['实退款金额:', yuan(record.real_amount)],
                  ]}
                />
                <DriverRow {...record} labelWidth={LABEL_WIDTH} />
                {!isEmpty(record.driver_phone) && (
                  <Facts
                    labelWidth={LABEL_WIDTH}
                    facts={[['取件数量:', joined(goods.distribute_num, goods.price_unit)]]}
                  />
                )}
              </DetailCard>
            ))}
          </PageScroll>
        )}
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({ cards: { gap: 12, paddingVertical: 12 } });
