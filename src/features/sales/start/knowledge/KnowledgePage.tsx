import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { ArticleRow, inPages, NOTHING, openKnowledge } from './articles';
import { knowledgeOperations } from './operations';
import type { Article, Category } from './records';

const { getCategory1Detail, searchKnowledgeContent } = callsOf(knowledgeOperations);
const clicks = salesClickIds.ViewKnowledge;

/** The documents of the organisation: by category, by keyword, and the latest. */
export default class KnowledgePage extends PageBase {
  private readonly categories = new Answer(async () => (await getCategory1Detail()).data ?? [], true);
  private readonly latest = new PagedList<Article>({
    ...inPages,
    load: async ({ offset }) => (await searchKnowledgeContent({ offset })).list,
  });

  override componentDidMount() {
    this.categories.refresh();
    this.latest.refresh();
  }

  private readonly search = () => {
    this.clickTrace(clicks.search);
    this.goPage('ViewSearchKnowledge');
  };

  private readonly openCategory = ({ id, name = '' }: Category) => {
    this.clickTrace(clicks.tag, { tag_name: name });
    this.goPage('ViewSecondKnowledge', { id, title: name });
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
      <SalesPage title="知识库" onBack={this.leave} white>
        <View style={styles.white}>
          <TouchableOpacity accessibilityRole="search" style={styles.field} onPress={this.search}>
            <Text style={styles.hint}>请输入查找的关键字</Text>
          </TouchableOpacity>
          <AnswerView answer={this.categories} height={76}>
            {categories => (
              <ScrollView
                horizontal
                showsHorizontalScrollIndicator={false}
                contentContainerStyle={styles.categories}
              >
                {categories.map(category => (
                  <TouchableOpacity
                    key={category.id}
                    accessibilityRole="button"
                    style={styles.category}
                    onPress={() => this.openCategory(category)}
                  >
                    <Text numberOfLines={2} style={styles.name}>
                      {category.name}
                    </Text>
                  </TouchableOpacity>
                ))}
              </ScrollView>
            )}
          </AnswerView>
        </View>
        <SalesList
          list={this.latest}
          emptyText={NOTHING}
          ListHeaderComponent={<Text style={styles.heading}>最新消息</Text>}
          renderItem={({ item }) => <ArticleRow article={item} onPress={() => this.open(item)} />}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors.white },
  field: {
    height: 36,
    justifyContent: 'center',
    marginHorizontal: 16,
    marginVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: colors.ground,
  },
  hint: { fontSize: 14, color: colors.hint },
  categories: { gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  category: {
    width: 88,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: '#EEF4FF',
  },
  name: { fontSize: 14, lineHeight: 18, fontWeight: 'bold', textAlign: 'center', color: colors.blue },
  heading: { padding: 16, fontSize: 14, fontWeight: 'bold', color: colors.ink },
});
