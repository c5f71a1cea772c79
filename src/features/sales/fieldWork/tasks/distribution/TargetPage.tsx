import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { indicators } from './indicators';
import { distributionOperations } from './operations';
import { ChoiceRow, PickerRow } from './PickerRow';
import type { NamedValue, TargetOptions } from './records';

const { targetInitData } = callsOf(distributionOperations);

interface State {
  salesperson?: NamedValue;
  day?: NamedValue;
}

/** A target for a salesperson: for which day, and for which figures. */
export default class TargetPage extends PageBase<object, State> {
  override state: State = {};

  private readonly list = new PagedList<TargetOptions>({
    end: 'first answer',
    load: async () => {
      const options = await targetInitData();
      indicators.show(options.type_list ?? []);
      return [options];
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    const { salesperson, day } = this.state;
    const chosen = indicators.chosen.map(({ target_name }) => target_name).join('、');
    return (
      <SalesPage title="目标分配">
        <SalesList
          list={this.list}
          loadAllText=""
          renderItem={({ item: { user_list = [], date_list = [] } }) => (
            <>
              <PickerRow
                label="执行销售"
                options={user_list.map(({ user_name, position_id }) => ({
                  name: user_name,
                  value: position_id,
                }))}
                chosen={salesperson}
                onChoose={option => this.setState({ salesperson: option })}
              />
              <PickerRow
                label="目标日期"
                options={date_list.map(name => ({ name, value: name.replaceAll('-', '') }))}
                chosen={day}
                onChoose={option => this.setState({ day: option })}
              />
              <ChoiceRow
                label="指标"
                chosen={chosen}
                onPress={() => this.goPage('TargetIndicatorChooserPage')}
              />
            </>
          )}
        />
      </SalesPage>
    );
  }
}
