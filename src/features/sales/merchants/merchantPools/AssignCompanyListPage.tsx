import { observable, runInAction } from 'mobx';
import { StyleSheet } from 'react-native';
import { type Flag, isYes } from '#/platform/numbers';
import { submitOnce } from '#/shell/common/submitOnce';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { IconButton } from '#/ui/sales/IconButton';
import { BottomBtn } from '../../blocks/BottomBtn';
import { MerchantListView } from '../../blocks/MerchantListView';
import { merchantPool, Pool } from '../../blocks/merchantPool';
import { assignMerchants } from '../../blocks/salespeople/assignment';
import { AssignCompanyItem, type CompanyId } from './AssignCompanyItem';

interface Params {
  isNeed?: Flag | boolean;
}

/** Merchants whom nobody looks after, for a manager to tick and to hand to a salesperson. */
export default class AssignCompanyListPage extends PageBase<Params> {
  /** Whether a salesperson gets only what the merchants need, not the merchants themselves. */
  private readonly isNeed = isYes(this.params?.isNeed);
  private readonly source = merchantPool(this.isNeed ? Pool.needs : Pool.public, {
    isNeed: this.isNeed,
    worksWithoutPosition: true,
  });
  private readonly ticked = observable.set<CompanyId>();

  override componentDidMount() {
    this.source.open();
  }

  /** Who was ticked and has left the list belongs to somebody by now. */
  private get chosen() {
    return this.source.list.rows.flatMap(({ base_info }) => {
      const id = base_info?.assist_info?.company_id;
      return id !== undefined && this.ticked.has(id) ? [id] : [];
    });
  }

  private readonly assign = submitOnce(async () => {
    const companyIds = this.chosen;
    if (!(await assignMerchants(this.askPage, { companyIds, isNeed: this.isNeed }))) return;
    // Others may have been ticked in the meantime.
    runInAction(() => {
      for (const id of companyIds) this.ticked.delete(id);
    });
  });

  override render() {
    return (
      <SalesPage
        white
        title="分配销售"
        left={<IconButton label="返回" icon="icon/black_close" size={18} onPress={() => this.goBack()} />}
      >
        <MerchantListView
          source={this.source}
          // The merchants further down stay, and with them their ticks.
          onRefresh={this.source.list.reload}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => <AssignCompanyItem info={item} ticked={this.ticked} />}
        />
        <BottomBtn text="确定分配" disabled={this.chosen.length === 0} onPress={this.assign} />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  list: { paddingTop: 12 },
});
