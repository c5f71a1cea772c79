import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import { ArticleRow, inPages, NOTHING, openKnowledge } from './articles';
import { knowledgeOperations } from './operations';
import type { Article, Category } from './records';

const { getCategory2Detail, searchKnowledgeContent } = callsOf(knowledgeOperations);
const clicks = salesClickIds.ViewSecondKnowledge;

const all: Category = { id: 0, name: '全部' };

interface Params {
  id: Id;
  title: string;
}

interface State {
  chosen: Id;
}

/** The documents of a category, which those in it narrow down. */
export default class CategoryPage extends PageBase<Params, State> {
  override state: State = { chosen: all.id };

  private readonly isKnown = this.checkParams(['id', 'title']);
  private readonly categories = new Answer(
    async (parent_id: Id) => (await getCategory2Detail({ parent_id })).data ?? [],
    true,
  );
  private readonly list = new PagedList<Article, { category1: Id; category2: Id }>({
    ...inPages,
    load: async ({ offset }, choice) => (await searchKnowledgeContent({ ...choice, offset })).list,
  });

  override componentDidMount() {
    const id = this.getParam('id');
    if (!this.isKnown) return;
    this.keepFresh(this.categories);
    this.categories.show(id);
    this.list.show({ category1: id, category2: all.id });
  }

  private readonly choose = ({ id, name, parent_id = this.getParam('id') }: Category) => {
    this.clickTrace(clicks.tag, { tag_name: name });
    this.setState({ chosen: id });
    this.list.show({ category1: parent_id, category2: id });
  };

  private readonly open = ({ knowledge_id }: Article) => {
    this.clickTrace(clicks.message, { msg_id: knowledge_id });
    openKnowledge(this, knowledge_id);
  };

  private readonly leave = () => {
    this.clickTrace(clicks.back);
    this.goBack();
  };

  override render() {
    return (
      <SalesPage
        title={this.getParam('title') || '知识库'}
        onBack={this.leave}
        style={styles.white}
        right={
          <IconButton
            label="搜索"
            icon="icon/search_gray"
            onPress={() => {
              this.clickTrace(clicks.search);
              this.goPage('ViewSearchKnowledge');
            }}
          />
        }
      >
        <View style={styles.white}>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
            {[all, ...(this.categories.value ?? [])].map(category => {
              const isChosen = category.id === this.state.chosen;
              return (
                <Text
                  key={category.id}
                  accessibilityRole="tab"
                  accessibilityState={{ selected: isChosen }}
                  style={[styles.pill, isChosen && styles.chosen]}
                  onPress={() => this.choose(category)}
                >
                  {category.name}
                </Text>
              );
            })}
          </ScrollView>
        </View>
        <SalesList
          list={this.list}
          emptyText={NOTHING}
          renderItem={({ item }) => <ArticleRow article={item} onPress={() => this.open(item)} />}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  strip: { gap: 8, paddingHorizontal: 16, paddingVertical: 10 },
  pill: {
    paddingHorizontal: 14,
    fontSize: 14,
    lineHeight: 30,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.line,
    color: colors.ink,
  },
  chosen: { borderColor: colors.blue, color: colors.blue, backgroundColor: '#EEF4FF' },
});
