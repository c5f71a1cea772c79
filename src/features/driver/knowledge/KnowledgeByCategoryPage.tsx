import type { Id } from '#/platform/navigation';
import { reportFault } from '#/shell/common/reportFault';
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

interface State {
  tabs: HelpCategory[];
  active: number;
}

/** The articles of a category, all of them or those of a part of it. */
export default class KnowledgeByCategoryPage extends PageBase<Params, State> {
  override state: State = { tabs: [], active: 0 };
  private readonly categoryId = this.getParam('categoryId');
  private readonly list = articleList();

  private readonly show = (categoryId: HelpCategory['id']) => this.list.show({ title: '', categoryId });

  override componentDidMount() {
    const { categoryId } = this;
    this.show(categoryId);
    getHelpCategoryList({ categoryId })
      .then(parts => parts?.length && this.setState({ tabs: [{ name: '全部', id: categoryId }, ...parts] }))
      .catch(reportFault);
  }

  override render() {
    const { tabs, active } = this.state;
    return (
      <DriverPage title={this.getParam('categoryName')}>
        {tabs.length > 0 && (
          <View style={styles.tabs}>
            <Tabs
              type="capsule"
              tabs={tabs.map(({ name }) => name)}
              activeTab={active}
              onPress={(_: string, index: number) => {
                this.setState({ active: index });
                this.show(tabs[index].id);
              }}
            />
          </View>
        )}
        <ArticleList list={this.list} />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({ tabs: { padding: 12 } });
