import { StyleSheet } from 'react-native';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { Tabs } from '#/ui/sales/Tabs';
import { MyTasks } from './MyTasks';
import { TeamTasks } from './TeamTasks';

const tabs = ['我的任务', '团队任务'] as const;

/** The complaints that a manager and his people have to see to. */
export default class ManagerTasksPage extends PageBase<object, { tab: number }> {
  override state = { tab: 0 };

  override render() {
    const { tab } = this.state;
    return (
      <SalesPage title="售后服务" style={styles.title}>
        <Tabs tabs={tabs} activeTab={tab} onChange={(_, index) => this.setState({ tab: index })} />
        {tab === 0 ? <MyTasks from="ManagerTaskList" /> : <TeamTasks />}
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({ title: { borderBottomWidth: 0, backgroundColor: colors.ground } });
