import { StyleSheet, Text, View } from 'react-native';
import { FormCardPage } from '#/features/sales/blocks/formRows/FormCardPage';
import { isEmpty, same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { reportFault } from '#/shell/common/reportFault';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { StoreTitle } from '#/ui/sales/cards/StoreCardItem/StoreTitle';
import { loadTasksOfDay } from '../../tasks/shared/loadTasks';
import { TaskSection } from '../shared/cards/TaskSection';
import { loadPhoneVisit } from './loadPhoneVisit';

/** By the status of a call. */
const results = ['未接通', '已接通'];

interface Params {
  companyId: Id;
  visitId: Id;
}

/** A stored call to a merchant. */
export default class PhoneVisitPage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');
  private readonly visitId = this.getParam('visitId');

  override componentDidMount() {
    this.checkParams(['companyId', 'visitId']);
  }

  private readonly load = async () => {
    const call = await loadPhoneVisit(this.companyId, this.visitId);
    const [day] = (call.date_key ?? '').split(' ');
    const tasks = day && (await loadTasksOfDay('call', this.companyId, day).catch(reportFault));
    return { ...call, tasks: tasks || [] };
  };

  override render() {
    if (isEmpty(this.visitId) || isEmpty(this.companyId)) return null;
    return (
      <FormCardPage noBtn>
        <View style={styles.card}>
          <AnswerView load={this.load}>
            {call => (
              <>
                <StoreTitle info={{ comp_name: call.company_name, comp_id: call.company_id }} />
                <Text style={styles.time}>{call.date_key}</Text>
                <Text style={styles.title}>通话结果</Text>
                <View style={styles.results}>
                  {results.map((result, status) => (
                    <Text key={result} style={[styles.result, same(call.status, status) && styles.active]}>
                      {result}
                    </Text>
                  ))}
                </View>
                <TaskSection tasks={call.tasks} />
                <Text style={styles.title}>拜访原因</Text>
                <Text style={styles.text}>{call.visit_reason}</Text>
                <Text style={styles.title}>备注信息</Text>
                <Text style={styles.text}>{call.comment}</Text>
              </>
            )}
          </AnswerView>
        </View>
      </FormCardPage>
    );
  }
}

const styles = StyleSheet.create({
  card: { gap: 12, paddingVertical: 20, paddingHorizontal: 8 },
  time: { fontSize: 12, fontWeight: 'bold', color: colors.ink },
  title: { marginTop: 8, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  text: { fontSize: 14, lineHeight: 20, color: colors.darkGrey },
  results: { flexDirection: 'row', gap: 12 },
  result: {
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 15,
    overflow: 'hidden',
    fontSize: 14,
    color: colors.darkGrey,
    backgroundColor: '#F3F3F3',
  },
  active: { color: colors.white, backgroundColor: colors.green },
});
