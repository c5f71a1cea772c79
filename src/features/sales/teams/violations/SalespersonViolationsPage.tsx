/*
 * Shows the punishments of one salesperson in one quarter, both handed over by the page before.
 * The filter starts with the levels that were chosen there. Each confirmed choice goes into the
 * state first, and then `load` asks for the list with it.
 */
import { StyleSheet } from 'react-native';
import type { Id } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { LevelFilter } from './LevelFilter';
import type { PunishedSalesperson, PunishLevel } from './records';
import { renderViolation } from './ViolationRow';
import { violationList } from './violationList';

/**
 * The page cannot load without `bd` and `dateKey`. The other two may be missing and then count as
 * empty.
 */
interface Params {
  bd: PunishedSalesperson;
  levels?: readonly PunishLevel[];
  /** The first day of the quarter. */
  dateKey: string;
  filterLevels?: readonly Id[];
}

interface State {
  chosen: readonly Id[];
}

/** What a salesperson of a manager's team has been punished for in a quarter. */
export default class SalespersonViolationsPage extends PageBase<Params, State> {
  override state: State = { chosen: this.getParam('filterLevels') || [] };

  private readonly isKnown = this.checkParams(['bd', 'dateKey']);
  /**
   * Field initialisers run even when parameters are missing, before `isKnown` can stop anything,
   * hence the optional steps.
   */
  private readonly list = violationList(this.params?.bd?.position_id);

  override componentDidMount() {
    if (this.isKnown) this.load();
  }

  /**
   * Reads the choice from the state, so after a change it must run as the callback of `setState`.
   * Called directly after it, it could still ask with the old levels.
   */
  private readonly load = () =>
    void this.list.show({ date_key: this.getParam('dateKey'), punish_level: this.state.chosen });

  override render() {
    return (
      <SalesPage title={this.params?.bd?.user_name} style={styles.title}>
        <LevelFilter
          levels={this.getParam('levels') || []}
          chosen={this.state.chosen}
          click={salesClickIds.Violation.salerFilter}
          onConfirm={next => this.setState({ chosen: next }, this.load)}
        />
        <SalesList
          list={this.list}
          emptyText="当前暂无违规记录"
          ItemSeparatorComponent={null}
          renderItem={renderViolation}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  // The filter below belongs to the title.
  title: { borderBottomWidth: 0, backgroundColor: colors.ground },
});
