import { ScrollView, StyleSheet, Text } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { incomeOperations } from '../operations';
import type { Notice } from '../records';

const { getProfitNotice } = callsOf(incomeOperations);

interface Params {
  data?: Notice;
  notice_id?: Id;
}

interface State {
  notice: Notice;
}

/** A notice that the page before knows already, or one that is loaded by its id. */
export default class NoticePage extends PageBase<Params, State> {
  override state: State = { notice: this.params?.data ?? {} };

  override componentDidMount() {
    const notice_id = this.params?.notice_id;
    if (isEmpty(notice_id)) return;
    getProfitNotice({ notice_id })
      .then(notice => this.setState({ notice: notice as Notice }))
      .catch(reportFault);
  }

  override render() {
    const { notice_header, notice_date, notice_content } = this.state.notice;
    return (
      <SalesPage title="公告详情">
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <Text style={styles.title}>{notice_header}</Text>
          <Text style={styles.date}>{notice_date}</Text>
          <Text style={styles.text}>{notice_content}</Text>
        </ScrollView>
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
