import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { KeywordSearch } from '../../blocks/search/KeywordSearch';
import { SearchPage } from '../../blocks/search/SearchPage';
import { ArticleRow, inPages, NOTHING, openKnowledge } from './articles';
import { knowledgeOperations } from './operations';
import type { Article } from './records';

const { searchKnowledgeContent } = callsOf(knowledgeOperations);
const clicks = salesClickIds.ViewSearchKnowledge;

/** Finds documents by a keyword. */
export default class KnowledgeSearchPage extends PageBase {
  private readonly search = new KeywordSearch<Article>({
    ...inPages,
    scope: undefined,
    sendsEmpty: true,
    hidesEmptied: true,
    load: async ({ offset }, { keyword }) =>
      (await searchKnowledgeContent({ offset, keywords: keyword })).list,
  });

  override render() {
    return (
      <SearchPage
        search={this.search}
        autoFocus
        hintText="请输入查找的关键字"
        emptyText={NOTHING}
        onSubmit={key => this.clickTrace(clicks.confirm, { key })}
        onLeave={() => {
          this.clickTrace(clicks.cancel);
          this.goBack();
        }}
        renderItem={({ item }) => (
          <ArticleRow article={item} onPress={() => openKnowledge(this, item.knowledge_id)} />
        )}
      />
    );
  }
}
