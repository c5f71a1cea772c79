import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { KeywordSearch } from '../../blocks/search/KeywordSearch';
import { SearchPage } from '../../blocks/search/SearchPage';
import { AreaGoodsRow } from './AreaGoodsRow';
import { NOTHING, openKnowledge } from './articles';
import { knowledgeOperations } from './operations';
import type { AreaGoods } from './records';

const { goodsAreaSearchSku } = callsOf(knowledgeOperations);

/** Finds goods of the area by a keyword. */
export default class GoodsSearchPage extends PageBase {
  private readonly search = new KeywordSearch<AreaGoods>({
    scope: undefined,
    emptyToast: '关键字不能为空',
    end: 'first answer',
    load: async (_, { keyword }) => (await goodsAreaSearchSku({ keyword })).list,
  });

  override render() {
    return (
      <SearchPage
        search={this.search}
        autoFocus
        hintText="请输入查找的关键字"
        emptyText={NOTHING}
        onLeave={this.goBack}
        renderItem={({ item }) => (
          <AreaGoodsRow goods={item} onPress={() => openKnowledge(this, item.knowledge_id)} />
        )}
      />
    );
  }
}
