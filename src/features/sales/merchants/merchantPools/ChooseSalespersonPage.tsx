import { StyleSheet } from 'react-native';
import type { Answers, Id } from '#/platform/navigation';
import { leavePage } from '#/shell/common/pageNavigation';
import { submitOnce } from '#/shell/common/submitOnce';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { confirm } from '#/ui/common/popups/confirm';
import type { SalespersonRecord } from '../../blocks/salespeople/operations';
import { SalerCard } from '../../blocks/salespeople/SalerCard';
import { salespeopleList } from '../../blocks/salespeople/salespeopleList';

interface Params extends Answers<SalespersonRecord> {
  company_ids?: readonly Id[];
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
    if (this.isChooser) this.list.show('');
    else leavePage(this.props.navigation);
  }

  private readonly choose = submitOnce(async (person: SalespersonRecord) => {
    const isSure = await confirm(`确定要分配商户给${person.bd_name ?? '该销售'}`, {
      yes: '确定分配',
      no: '暂时不要',
    });
    if (isSure) this.handBack(person);
  });

  override render() {
    return (
      <SalesPage title="选择销售">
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
  list: { paddingHorizontal: 16, paddingTop: 12, gap: 12 },
});
