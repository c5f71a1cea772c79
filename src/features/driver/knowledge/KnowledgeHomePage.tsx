import { Answer } from '#/shell/common/Answer';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { CStyleSheet, ScrollView, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { SearchBar } from '#/ui/common/rows/bars';
import { ArticleList, articleList } from './ArticleList';
import { operations } from './operations';

const { getHelpCategoryList } = callsOf(operations);

interface State {
  keyword: string;
}

const search = (keyword: string) => ({ title: keyword.trim(), searchType: 'title', categoryId: 0 });

/** What there is to know: by category, by title, and what is new. */
export default class KnowledgeHomePage extends PageBase<object, State> {
  override state: State = { keyword: '' };
  private readonly categories = new Answer(async () => (await getHelpCategoryList({ categoryId: 0 })) ?? []);
  private readonly list = articleList();

  override componentDidMount() {
    this.list.show(search(''));
    this.keepFresh(this.categories);
    this.categories.refresh();
  }

  /** Pulled down, the page begins anew; a search that has failed is tried again. */
  private readonly pull = () => {
    if (this.list.hasFailed) this.list.refresh();
    else this.clear();
  };

  private readonly clear = () => {
    this.setState({ keyword: '' });
    this.list.show(search(''));
  };

  override render() {
    const { keyword } = this.state;
    const header = (
      <View style={styles.header}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {this.categories.value?.map(({ id, name }) => (
            <TouchableOpacity
              key={id}
              style={styles.category}
              onPress={() => this.goPage('ViewKnowledgeByCategory', { categoryId: id, categoryName: name })}
            >
              <Text style={styles.name}>{name}</Text>
            </TouchableOpacity>
          ))}
        </ScrollView>
        {this.list.rows.length > 0 && <Text style={styles.title}>最新消息</Text>}
      </View>
    );
    return (
      <DriverPage title="知识库">
        <SearchBar
          clearable
          value={keyword}
          onChange={(text: string) => this.setState({ keyword: text })}
          onSearch={() => this.list.show(search(this.state.keyword))}
          onClear={this.clear}
        />
        <ArticleList list={this.list} header={header} onRefresh={this.pull} />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  header: { borderBottomWidth: 1, borderColor: '$border_color', backgroundColor: '$container_bg_color' },
  category: { padding: 12 },
  name: { fontSize: 14, color: '$text_color' },
  title: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    fontSize: 16,
    fontWeight: 'bold',
    color: '$text_color',
  },
});
