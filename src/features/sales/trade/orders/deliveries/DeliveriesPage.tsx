import { StyleSheet, Text } from 'react-native';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import { StoreCardItem } from '#/ui/sales/cards/StoreCardItem/StoreCardItem';
import { Filter } from '#/ui/sales/Filter';
import { IconButton } from '#/ui/sales/IconButton';
import { Tabs } from '#/ui/sales/Tabs';
import { batchesOf, chosenTexts, type DeliveryChoice, filtersOf, queryOf } from './menus';
import { deliveryOperations } from './operations';

const { todayDispatchFilter, getTmsList } = callsOf(deliveryOperations);
const clicks = salesClickIds.ViewDeliverList;

/** What is brought to the salesperson's merchants today. */
export default class DeliveriesPage extends PageBase {
  private readonly menus = new Answer(async () => {
    const menus = await todayDispatchFilter();
    const [batches, filters] = [batchesOf(menus), filtersOf(menus)];
    const first: DeliveryChoice = { batch: batches[0], filter: Filter.getDefaultActive(filters) };
    return { batches, filters, first };
  });
  /** The menus say what is chosen at first. */
  private readonly deliveries = new PagedList<StoreCardData, DeliveryChoice | undefined, number | string>({
    end: 'first answer',
    load: async (_, asked) => {
      const choice = asked ?? (await this.firstChoice());
      const { list, total_unique_count: count } = await getTmsList({
        filter: queryOf(choice),
        tpl_type: 'E',
      });
      return { rows: list, choice, rest: count };
    },
  });

  override componentDidMount() {
    this.deliveries.refresh();
  }

  private async firstChoice() {
    const { first } = await this.menus.known();
    this.report(first);
    return first;
  }

  private choose(change: Partial<DeliveryChoice>) {
    // The first list may have been refused.
    const choice = this.deliveries.choice ?? this.menus.value?.first;
    if (!choice) return;
    const chosen = { ...choice, ...change };
    this.deliveries.show(chosen);
    this.report(chosen);
  }

  private report(choice: DeliveryChoice) {
    for (const [key, button_name] of chosenTexts(choice)) {
      const id = (clicks as Record<string, number | undefined>)[key];
      if (id) this.clickTrace(id, { button_name });
    }
    this.clickTrace(clicks.comfirm);
  }

  private readonly search = () => {
    this.clickTrace(clicks.search);
    this.goPage('SearchSingle', { searchType: '5' });
  };

  private readonly leave = () => {
    this.clickTrace(clicks.back);
    this.goBack();
  };

  override render() {
    const { batches = [], filters } = this.menus.value ?? {};
    return (
      <SalesPage
        white
        title={
          batches.length > 0 ? (
            <Tabs
              autoWidth
              backgroundColor="transparent"
              tabs={batches}
              onChange={batch => this.choose({ batch })}
            />
          ) : (
            '今日配送'
          )
        }
        right={<IconButton label="搜索" icon="icon/new/icon_search" onPress={this.search} />}
        onBack={this.leave}
      >
        <Filter
          data={filters}
          modalMode="drop"
          onReset={() => this.clickTrace(clicks.reset)}
          onSelect={filter => this.choose({ filter })}
        />
        <Text style={styles.count}>{`筛选结果：${this.deliveries.rest ?? '-'}`}</Text>
        <SalesList list={this.deliveries} emptyText="暂时没有配送信息" renderItem={renderDelivery} />
      </SalesPage>
    );
  }
}

const renderDelivery = ({ item }: { item: StoreCardData }) => <StoreCardItem data={item} />;

const styles = StyleSheet.create({
  count: { paddingHorizontal: 16, paddingVertical: 8, fontSize: 12, color: colors.grey },
});
