/*
 * Shows the header, date and text of one notice, held in a single answer. The parameters decide on
 * mounting how it is filled: with a record handed over, with one loaded by id, or with the first
 * and then the second.
 */
import { StyleSheet, Text } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { loading } from '#/shell/common/loading';
import { PageScroll } from '#/shell/common/PageScroll';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import type { Notice } from '../records';
import { loadNotice } from './loadNotices';

interface Params {
  data?: Notice;
  notice_id?: Id;
}

/** A notice that the page before knows already, or one that is loaded by its id. With both, the first shows meanwhile. */
export default class NoticePage extends PageBase<Params> {
  /**
   * Reads the parameters when it loads, not when the page is built. Without an id no request is
   * made.
   */
  private readonly notice = new Answer(() => {
    const { notice_id } = this.params ?? {};
    return isEmpty(notice_id) ? undefined : loadNotice(notice_id);
  });

  /**
   * With only an id nothing is put in beforehand and the plain load fills the page. With only a
   * record, that record is what there is to show.
   */
  override componentDidMount() {
    const { data, notice_id } = this.params ?? {};
    // Comes before the refresh, so that a known record is there from the start. With neither
    // record nor id an empty one stands in, as no request will bring any.
    if (data || isEmpty(notice_id)) this.notice.replace(data ?? {});
    // A record already on the page is loaded anew quietly, so that the reader is not disturbed.
    if (data) loading.quietly(this.notice.refresh);
    else this.notice.refresh();
  }

  override render() {
    return (
      <SalesPage title="公告详情">
        <AnswerView answer={this.notice}>
          {({ notice_header, notice_date, notice_content }) => (
            <PageScroll style={styles.page} contentContainerStyle={styles.content}>
              <Text style={styles.title}>{notice_header}</Text>
              <Text style={styles.date}>{notice_date}</Text>
              <Text style={styles.text}>{notice_content}</Text>
            </PageScroll>
          )}
        </AnswerView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  content: { gap: 12, padding: 16 },
  title: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
  date: { fontSize: 12, color: colors.grey },
  text: { fontSize: 14, lineHeight: 22, color: colors.ink },
});
