import { Text } from 'react-native';
import { KeywordSearch } from '#/features/sales/blocks/search/KeywordSearch';
import { SearchPage as SearchFrame } from '#/features/sales/blocks/search/SearchPage';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { CustomerRow } from './CustomerRow';
import { customerOperations } from './operations';
import type { Customer } from './records';

const { searchClue } = callsOf(customerOperations);

/** Finds customers to be won. */
export default class SearchPage extends PageBase {
  private readonly search = new KeywordSearch<Customer>({
    scope: undefined,
    sendsEmpty: true,
    end: 'first answer',
    load: async (_, { keyword: key_word }) => {
      const { isManager, org_id } = sessionInfo.app;
      return (await searchClue({ key_word, ...(isManager && { org_id }) })).clueLists;
    },
  });

  override render() {
    const { isManager } = sessionInfo.app;
    return (
      <SearchFrame
        search={this.search}
        autoFocus
        hintText="请输入想搜索的关键字"
        ItemSeparatorComponent={null}
        onLeave={this.goBack}
        renderItem={({ item }) => (
          <CustomerRow
            customer={item}
            footer={isManager && <Text>{`销售：${item.bd_name ?? ''}`}</Text>}
            onPress={() => this.goPage('ViewCTDetail', { kp_id: item.id, position_id: item.position_id })}
          />
        )}
      />
    );
  }
}
