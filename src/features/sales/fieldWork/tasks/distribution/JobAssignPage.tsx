import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { distributionOperations } from './operations';

const { jobAssignEntry } = callsOf(distributionOperations);

const entries = [
  { title: '任务分配', switchedBy: 'task_entry_is_on', page: 'ViewTaskDistribute' },
  { title: '目标分配', switchedBy: 'target_entry_is_on', page: 'ViewAimDistribute' },
] as const;

/** What managers hand out to their salespeople. The service switches each kind on. */
export default class JobAssignPage extends PageBase {
  private readonly list = new PagedList<(typeof entries)[number]>({
    end: 'first answer',
    load: async () => {
      const answer = await jobAssignEntry();
      return entries.filter(({ switchedBy }) => answer[switchedBy] === 1);
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <SalesPage title="工作分配">
        <SalesList
          list={this.list}
          loadAllText=""
          ItemSeparatorComponent={null}
          renderItem={({ item: { title, page } }) => (
            <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={() => this.goPage(page)}>
              <Text style={styles.title}>{title}</Text>
              <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={14} />
            </TouchableOpacity>
          )}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    height: 58,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  title: { fontSize: 16, color: colors.ink },
});
