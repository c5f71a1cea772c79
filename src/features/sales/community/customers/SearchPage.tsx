import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { KeywordSearch } from '#/features/sales/blocks/search/KeywordSearch';
import { SearchPage as SearchFrame } from '#/features/sales/blocks/search/SearchPage';
import { searchOperations } from '#/features/sales/merchants/merchantSearch/shared/operations';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { roughPosition } from '#/shell/sales/position';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { SearchKind } from '../communities/shared/SearchKind';
import { CustomerRow } from './CustomerRow';
import { customerOperations } from './operations';
import type { Customer } from './records';

const { searchClue } = callsOf(customerOperations);
const { searchSalesByManager } = callsOf(searchOperations);

const kinds = [
  { value: '0', title: '线索' },
  { value: '1', title: '销售' },
] as const;

/** All that is found comes in one answer. */
const MOST = 50;

interface Salesperson {
  bd_name?: string;
  org_name?: string;
  position_id?: Id;
}

type Found = { customer: Customer } | { salesperson: Salesperson };

async function findCustomers(key_word: string): Promise<Found[]> {
  const { isManager, org_id } = sessionInfo.app;
  const { clueLists = [] } = await searchClue({ key_word, ...(isManager && { org_id }) });
  return clueLists.map(customer => ({ customer }));
}

async function findSalespeople(keywords: string, isAsked: boolean): Promise<Found[]> {
  const { lat, lon } = await roughPosition(isAsked);
  const { list = [] } = await searchSalesByManager({
    point: { lat, lon },
    keywords,
    comp_type: '1',
    limit: MOST,
    offset: 0,
    search_field: 'search_company_id',
    search_word: keywords,
  });
  return list.map(salesperson => ({ salesperson }));
}

/** Finds customers to be won; managers also find the salespeople who try to. */
export default class SearchPage extends PageBase {
  private readonly search = new KeywordSearch<Found, (typeof kinds)[number]>({
    scope: kinds[0],
    sendsEmpty: true,
    hidesEmptied: true,
    end: 'first answer',
    load: ({ isAsked }, { keyword, scope }) =>
      scope.value === '0' ? findCustomers(keyword) : findSalespeople(keyword, isAsked),
  });

  private readonly renderFound = ({ item }: { item: Found }) => {
    if ('salesperson' in item) {
      const { bd_name, org_name, position_id } = item.salesperson;
      return (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.salesperson}
          onPress={() => this.goPage('ViewClientThread', { position_id })}
        >
          <Text style={styles.name}>{bd_name}</Text>
          <Text style={styles.note}>{org_name}</Text>
        </TouchableOpacity>
      );
    }
    const { id, position_id, bd_name = '' } = item.customer;
    return (
      <CustomerRow
        customer={item.customer}
        footer={
          sessionInfo.app.isManager && <Text style={[styles.note, styles.end]}>{`销售：${bd_name}`}</Text>
        }
        onPress={() => this.goPage('ViewCTDetail', { kp_id: id, position_id })}
      />
    );
  };

  override render() {
    return (
      <SearchFrame
        search={this.search}
        autoFocus
        hintText="请输入想搜索的关键字"
        ItemSeparatorComponent={null}
        contentContainerStyle={{ paddingTop: 8 }}
        before={
          <SearchKind kinds={sessionInfo.app.isManager ? kinds : kinds.slice(0, 1)} search={this.search} />
        }
        onLeave={this.goBack}
        renderItem={this.renderFound}
      />
    );
  }
}

const styles = StyleSheet.create({
  salesperson: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 8,
    padding: 16,
    backgroundColor: colors.white,
  },
  name: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  note: { fontSize: 12, color: colors.grey },
  end: { textAlign: 'right' },
});
