import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { Profit } from '#/ui/common/cards/Profit';
import { CStyleSheet, View } from '#/ui/common/primitives';
import { FigureGrid } from './FigureGrid';
import { operations } from './operations';
import { PeriodBar } from './PeriodBar';
import { type PeriodChoice, periodOf } from './period';
import type { IncomeCard, PeriodFields } from './records';

const { getServiceManagementList } = callsOf(operations);

/** The income of a month or a day by kinds of service. */
export default class ServiceIncomePage extends PageBase {
  private readonly list = new PagedList<IncomeCard, PeriodChoice, PeriodFields>({
    end: 'first answer',
    load: async (_, choice) => {
      const request = { ...this.params, ...choice };
      const answer = await getServiceManagementList(request);
      const { taskList, ...period } = answer ?? {};
      return { rows: taskList, rest: period };
    },
  });

  override componentDidMount() {
    this.list.show({});
  }

  override render() {
    const period = periodOf(this.list);
    const { title, rightStrOne, rightStrTwo, action_type, action_content } = period;
    return (
      <DriverPage
        title={title}
        right="规则"
        onPressRight={() => this.serverJumpTo({ action_type, action_content })}
      >
        <PeriodBar
          period={period}
          caption={rightStrOne}
          amount={rightStrTwo}
          onChoose={timestamp => this.list.show({ timestamp })}
        />
        <DriverList
          list={this.list}
          renderItem={({ item: { header, quotas } }) => (
            <View style={styles.card}>
              <Profit data={{ title: header?.titleName, value: header?.titleValue }} style={styles.header} />
              <FigureGrid
                figures={quotas?.data}
                onPress={figure => {
                  if (figure.action_type === 'Page') this.serverJumpTo(figure);
                }}
              />
            </View>
          )}
        />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  card: { marginHorizontal: 12, borderRadius: 8, backgroundColor: '$container_bg_color' },
  header: { padding: 12 },
});
