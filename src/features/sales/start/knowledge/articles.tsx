import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import type { PagedListOptions } from '#/shell/common/PagedList';
import { CRM_MOBILE } from '#/shell/sales/environment';
import type { AnyPage } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { RichText } from '#/ui/sales/RichText';
import type { Article } from './records';

export const NOTHING = '很抱歉，暂时没有相关内容';

/** The service decides how long a page is, and is asked for what follows the rows that are here. */
export const inPages = {
  from: 'last row',
  pageSize: 1,
  end: 'empty page',
  idOf: ({ knowledge_id }: Article) => knowledge_id,
} satisfies Omit<PagedListOptions<Article, unknown>, 'load'>;

export const openKnowledge = (page: AnyPage, id: Id | undefined, title = '知识库') =>
  page.goPage('RNWebView', { title, webUrl: `${CRM_MOBILE}/knowledges/${id}` });

/** An article, with the searched words in green. */
export const ArticleRow = ({ article, onPress }: { article: Article; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
    <View style={styles.head}>
      {same(article.recommend, 1) && <Text style={styles.recommended}>荐</Text>}
      <RichText html={article.highlight_title} styles={found} numberOfLines={2} style={styles.title} />
    </View>
    <RichText html={article.highlight_desc} styles={found} numberOfLines={2} style={styles.text} />
    <RichText html={article.c_t} styles={found} style={styles.note} />
  </TouchableOpacity>
);

const found = { span: { color: colors.green } };

const styles = StyleSheet.create({
  row: { gap: 6, padding: 16, backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  recommended: {
    width: 16,
    borderRadius: 2,
    fontSize: 11,
    lineHeight: 16,
    textAlign: 'center',
    overflow: 'hidden',
    color: colors.white,
    backgroundColor: colors.orange,
  },
  title: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: colors.ink },
  text: { fontSize: 14, lineHeight: 20, color: colors.grey },
  note: { fontSize: 12, color: colors.grey },
});
