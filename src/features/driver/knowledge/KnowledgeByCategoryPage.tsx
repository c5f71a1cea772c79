import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { CStyleSheet, View } from '#/ui/common/primitives';
import { Tabs } from '#/ui/common/tabs/Tabs';
import { ArticleList, articleList } from './ArticleList';
import { type HelpCategory, operations } from './operations';

const { getHelpCategoryList } = callsOf(operations);

interface Params {
  categoryId: Id;
  categoryName?: string;
}

/** The articles of a category, all of them or those of a part of it. */
export default class KnowledgeByCategoryPage extends PageBase<Params> {
  private readonly categoryId = this.getParam('categoryId');
  private readonly parts = new Answer(
    async () => (await getHelpCategoryList({ categoryId: this.categoryId })) ?? [],
  );
  private readonly list = articleList();

  private readonly show = (categoryId: HelpCategory['id']) => this.list.show({ title: '', categoryId });

  override componentDidMount() {
    this.show(this.categoryId);
    this.keepFresh(this.parts);
    this.parts.refresh();
  }

  override render() {
    const { value: parts = [] } = this.parts;
    const tabs = [{ name: '全部', id: this.categoryId }, ...parts];
    return (
      <DriverPage title={this.getParam('categoryName')}>
        {parts.length > 0 && (
          <View style={styles.tabs}>
            <Tabs
              type="capsule"
              tabs={tabs.map(({ name }) => name)}
              activeTab={tabs.findIndex(({ id }) => id === this.list.choice.categoryId)}
              onChange={(_: string, index: number) => this.show(tabs[index].id)}
            />
          </View>
        )}
        <ArticleList list={this.list} />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({ tabs: { padding: 12 } });
