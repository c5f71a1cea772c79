/*
 * Lists the notices in the order in which they are loaded, each with its header, the beginning of
 * its text and its date. The list is filled on mounting, and a press takes the whole record along
 * to the next page. That page can thus show the notice at once, without asking for it by id.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { PagedList } from '#/shell/common/PagedList';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import type { Notice } from '../records';
import { loadNotices } from './loadNotices';

/** All that the salesperson was told about his income. */
export default class NoticesPage extends PageBase {
  /**
   * The request without an id brings all notices together, so there is no second page to ask for
   * and the loader needs no page number.
   */
  private readonly notices = new PagedList<Notice>({
    end: 'first answer',
    load: loadNotices,
  });

  /**
   * Creating the list loads nothing yet; this call starts the request.
   */
  override componentDidMount() {
    this.notices.refresh();
  }

  override render() {
    return (
      <SalesPage title="公告">
        <SalesList
          list={this.notices}
          emptyText="暂无数据"
          loadAllText="已加载到底"
          namesEnd
          ItemSeparatorComponent={null}
          renderItem={({ item }) => (
            <TouchableOpacity
              accessibilityRole="button"
              style={styles.row}
              onPress={() => this.goPage('ViewProfitNoticeDetail', { data: item })}
            >
              <View style={styles.texts}>
                <Text numberOfLines={1} style={styles.title}>
                  {item.notice_header}
                </Text>
                <Text numberOfLines={1} style={styles.grey}>
                  {item.notice_content}
                </Text>
              </View>
              <Text style={styles.grey}>{item.notice_date}</Text>
            </TouchableOpacity>
          )}
        />
      </SalesPage>
    );
  }
}

/**
 * Each row draws its own bottom border, the last one too, which is why the list is given no
 * separator. The texts take the width that the date leaves and are cut after one line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: 6 },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  grey: { fontSize: 12, color: colors.grey },
});
