import { StyleSheet } from 'react-native';
import { leavePage } from '#/shell/common/pageNavigation';
import { submitOnce } from '#/shell/common/submitOnce';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { confirm } from '#/ui/common/popups/confirm';
import type { SalespersonRecord } from '../../blocks/salespeople/operations';
import { SalerCard } from '../../blocks/salespeople/SalerCard';
import { salespeopleList } from '../../blocks/salespeople/salespeopleList';

interface Params {
  /** Gets the salesperson whom the manager has chosen. */
  jumpType?: (salesperson: SalespersonRecord) => void;
  company_ids?: (number | string)[];
  isNeed?: boolean;
}

/** Asks a manager who gets some merchants. */
export default class ChooseSalespersonPage extends PageBase<Params> {
  private readonly given = this.params ?? {};

  private readonly list = salespeopleList({
    companyIds: this.given.company_ids,
    isNeed: this.given.isNeed,
  });

  override componentDidMount() {
    this.checkParams(['jumpType'], () => this.list.show(''));
  }

  private readonly choose = submitOnce(async (person: SalespersonRecord) => {
    const isSure = await confirm(`确定要分配商户给${person.bd_name}`, { yes: '确定分配', no: '暂时不要' });
    if (!isSure) return;
    // Also for whoever answers so fast that a plain step back would be dropped.
    leavePage(this.props.navigation);
    this.given.jumpType?.(person);
  });

  override render() {
    return (
      <SalesPage title="选择销售" onPressLeft={() => this.goBack()}>
        <SalesList
          list={this.list}
          emptyText="未搜到对应结果，换个搜索条件试试"
          ItemSeparatorComponent={null}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => <SalerCard info={item} onPress={() => this.choose(item)} />}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 30, gap: 12 },
});
