import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { toggled } from '#/platform/choice';
import type { Id } from '#/platform/navigation';
import { bottomHeight } from '#/platform/screen';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { StoreDataCard } from '../../visits/shared/merchantCard/StoreDataCard';
import { assignTask } from './assignTask';
import { MerchantCount } from './MerchantCount';
import { distributionOperations } from './operations';
import { idOf, REMOVE, type TaskCompany } from './records';

const { getPrepareCompanyList, opPrepareTaskCompany } = callsOf(distributionOperations);

interface State {
  /** While merchants are chosen, those that are ticked. */
  ticked?: Id[];
}

/** The merchants that a manager has collected, to give one task for all of them. */
export default class CollectedMerchantsPage extends PageBase<object, State> {
  override state: State = {};

  private readonly list = new PagedList<TaskCompany, undefined, number>({
    idOf,
    end: 'first answer',
    load: async () => {
      const { company_list: rows = [], total = 0 } = await getPrepareCompanyList();
      return { rows, rest: total };
    },
  });

  override componentDidMount() {
    this.list.refresh();
    this.whenBackPressed(() => (this.state.ticked ? this.endChoice() : this.goBack()));
  }

  private readonly endChoice = () => this.setState({ ticked: undefined });

  private readonly tick = (id: Id) => this.setState(({ ticked = [] }) => ({ ticked: toggled(ticked, id) }));

  /** Who was ticked may have left the list by now. */
  private get chosen() {
    return this.list.rows.map(idOf).filter(id => this.state.ticked?.includes(id));
  }

  private readonly remove = submitOnce(async () => {
    await opPrepareTaskCompany({ op_type: REMOVE, company_ids: this.chosen.join() });
    this.endChoice();
    this.list.reload();
  });

  private readonly assign = () =>
    assignTask({
      companyIds: this.list.rows.map(idOf).join(),
      areCollected: true,
      onAssigned: this.list.reload,
      page: this.props.navigation,
    });

  override render() {
    const { ticked } = this.state;
    const isEmpty = this.list.rows.length === 0;
    const tickAll = () => this.setState({ ticked: this.list.rows.map(idOf) });
    return (
      <SalesPage
        title="多选商户"
        left={
          ticked && (
            <TouchableOpacity accessibilityRole="button" disabled={isEmpty} onPress={tickAll}>
              <Text style={[styles.link, isEmpty && styles.disabled]}>全选</Text>
            </TouchableOpacity>
          )
        }
        right={ticked ? '取消' : '选择'}
        onPressRight={() => (ticked ? this.endChoice() : this.setState({ ticked: [] }))}
      >
        <MerchantCount total={this.list.rest} />
        <SalesList
          list={this.list}
          emptyText="当前列表无数据"
          ItemSeparatorComponent={null}
          renderItem={({ item }) => {
            const isTicked = ticked?.includes(idOf(item)) ?? false;
            return (
              <View style={styles.row}>
                {ticked && (
                  <TouchableOpacity
                    role="checkbox"
                    aria-checked={isTicked}
                    style={styles.tick}
                    onPress={() => this.tick(idOf(item))}
                  >
                    <StaticIcon icon={`icon/brannock_${isTicked ? '' : 'un'}selected_icon`} size={20} />
                  </TouchableOpacity>
                )}
                <View style={styles.card}>
                  <StoreDataCard info={item} />
                </View>
              </View>
            );
          }}
        />
        <View style={styles.footer}>
          {ticked ? (
            <Button type="primary" disabled={this.chosen.length === 0} onPress={this.remove}>
              删除
            </Button>
          ) : (
            <Button type="primary" disabled={isEmpty} onPress={this.assign}>
              任务分配
            </Button>
          )}
        </View>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  link: { fontSize: 14, color: colors.blue },
  disabled: { color: colors.lightGrey },
  row: { flexDirection: 'row', marginTop: 12 },
  tick: { width: 68, alignItems: 'center', justifyContent: 'center' },
  card: { flex: 1 },
  footer: { padding: 16, paddingBottom: 16 + bottomHeight, backgroundColor: colors.white },
});
