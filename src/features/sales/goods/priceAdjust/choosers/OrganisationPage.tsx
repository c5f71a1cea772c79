import { ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';
import type { Answers, Id } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { Answer } from '#/shell/common/Answer';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { priceAdjustOperations } from '../operations';
import type { Organisation } from '../records';

const { getOrgInfoByParentId, getSaleInfos } = callsOf(priceAdjustOperations);

/** An organisation or a salesperson; what wasn't chosen is -1. */
export interface ChosenOrganisation {
  org_id: Id;
  position_id: Id;
  selectName: string;
}

/** In place of `is_leaf`. */
const SALESPERSON = 2;

interface State {
  /** The columns with a chosen entry: each lists what belongs to that of the one before. */
  columns: readonly (readonly Organisation[])[];
  /** The chosen entry of each column. */
  path: readonly Organisation[];
}

async function load({ id, is_leaf }: Organisation): Promise<Organisation[]> {
  if (is_leaf === SALESPERSON) return [];
  if (!isYes(is_leaf)) return getOrgInfoByParentId({ parent_id: id });
  const people = await getSaleInfos({ org_id: id });
  return people.map(({ position_id, user_name }) => ({
    id: position_id,
    name: user_name,
    is_leaf: SALESPERSON,
  }));
}

/** Asks for an organisation below the manager's own, or for one of its salespeople. */
export default class OrganisationPage extends PageBase<Answers<ChosenOrganisation>, State> {
  private readonly own: Organisation = {
    id: sessionInfo.app.org_id ?? -1,
    name: String(sessionInfo.app.org_name ?? ''),
    is_leaf: sessionInfo.app.manageModel.org_info?.is_leaf ?? 0,
  };

  override state: State = { columns: [], path: [] };
  /** What belongs to the entry that was chosen last. */
  private readonly next = new Answer(load);

  override componentDidMount() {
    this.keepFresh(this.next);
    this.choose(this.own, 0);
  }

  private readonly choose = (entry: Organisation, level: number) => {
    this.setState({
      columns: this.columns.slice(0, level + 1),
      path: [...this.state.path.slice(0, level), entry],
    });
    this.next.show(entry);
  };

  private get columns() {
    const { columns } = this.state;
    if (columns.length === 0) return [[this.own]];
    return this.next.value?.length ? [...columns, this.next.value] : columns;
  }

  private readonly submit = () => {
    const { id, name = '', is_leaf } = this.state.path.at(-1) ?? this.own;
    const ids = is_leaf === SALESPERSON ? { org_id: -1, position_id: id } : { org_id: id, position_id: -1 };
    this.handBack({ ...ids, selectName: name });
  };

  override render() {
    const { columns } = this;
    const { path } = this.state;
    return (
      <SalesPage title="选择组织或销售" right="确定" onPressRight={this.submit}>
        <ScrollView horizontal>
          {columns.map((entries, level) => (
            <ScrollView
              // biome-ignore lint/suspicious/noArrayIndexKey: a column is known by its place
              key={level}
              style={[styles.column, level === columns.length - 1 && styles.white]}
            >
              {entries.map(entry => {
                const isChosen = path[level]?.id === entry.id;
                return (
                  <TouchableOpacity
                    key={entry.id}
                    accessibilityRole="button"
                    aria-selected={isChosen}
                    style={[styles.entry, isChosen && styles.white]}
                    onPress={() => this.choose(entry, level)}
                  >
                    <Text style={[styles.name, isChosen && styles.chosen]} numberOfLines={1}>
                      {entry.name}
                    </Text>
                  </TouchableOpacity>
                );
              })}
            </ScrollView>
          ))}
          {this.next.hasFailed && <LoadFailure height={44} onRetry={this.next.refresh} />}
        </ScrollView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  column: {
    width: 100,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderRightColor: colors.silver,
    backgroundColor: colors.ground,
  },
  white: { backgroundColor: colors.white },
  entry: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 },
  name: { fontSize: 14, color: colors.ink },
  chosen: { color: colors.blue },
});
