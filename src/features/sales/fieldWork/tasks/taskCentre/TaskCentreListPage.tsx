import { ImageBackground, StyleSheet, View } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { checkGPS, currentPosition, roughPosition } from '#/shell/sales/position';
import { SalesList } from '#/shell/sales/SalesList';
import { colors } from '#/ui/common/theme/colors';
import { blueGradient } from '#/ui/common/theme/palette';
import { commonStyles } from '#/ui/sales/commonStyles';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';
import { taskOperations } from '../operations';
import type { TaskMerchant } from '../records';
import { type CentreChoice, CentreFilterBar } from './CentreFilterBar';
import { TaskMerchantRow } from './TaskMerchantRow';

const { taskTypeList, taskCenter } = callsOf(taskOperations);

interface TaskCounts {
  unfinished?: number;
  finished?: number;
}

/** All merchants with whom the task centre wants something done. */
export default class TaskCentreListPage extends PageBase {
  private readonly types = new Answer(() => taskTypeList());
  private readonly list = new PagedList<TaskMerchant, CentreChoice, TaskCounts>({
    idOf: ({ service_object_id }) => service_object_id,
    choice: { task_type_name_en: '', importance_level: '', sort: 'default' },
    end: 'first answer',
    load: async ({ isAsked }, choice) => {
      const { lat, lon } = await roughPosition(isAsked);
      const { list, ...counts } = await taskCenter({ ...choice, lat, lon });
      return { rows: list, rest: counts };
    },
  });

  override componentDidMount() {
    currentPosition().catch(checkGPS);
    this.keepFresh(this.types);
    this.types.refresh();
    this.list.refresh();
  }

  override render() {
    const { choice, rest: { unfinished, finished } = {} } = this.list;
    return (
      <View style={commonStyles.page}>
        <ImageBackground source={blueGradient} style={styles.header}>
          <NavigationBar title="任务中心" />
          <View style={styles.figures}>
            <FigureTile nameFirst name="未完成" value={unfinished ?? '--'} {...figureStyles} />
            <FigureTile nameFirst name="已完成" value={finished ?? '--'} {...figureStyles} />
          </View>
        </ImageBackground>
        <CentreFilterBar types={this.types} choice={choice} onChoose={this.list.show} />
        <SalesList
          list={this.list}
          ItemSeparatorComponent={null}
          renderItem={({ item }) => (
            <TaskMerchantRow
              merchant={item}
              onPress={() =>
                this.goPage('ViewTaskCenter', {
                  companyId: item.service_object_id,
                  companyName: item.service_object_name,
                })
              }
            />
          )}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  header: { height: 156 },
  figures: { flex: 1, flexDirection: 'row', alignItems: 'center' },
});

const figureStyles = {
  style: { flex: 1 },
  nameStyle: { color: colors.white },
  valueStyle: { fontSize: 24, color: colors.white },
};
