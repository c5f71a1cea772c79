import { StyleSheet, Text, View } from 'react-native';
import { FormCardPage } from '#/features/sales/blocks/formRows/FormCardPage';
import { PhotoGrid } from '#/features/sales/blocks/photos/PhotoGrid';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { reportFault } from '#/shell/common/reportFault';
import { PageBase } from '#/shell/sales/PageBase';
import { updateMockBdIdIfNeeded } from '#/shell/sales/request/mockIds';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { StoreTitle } from '#/ui/sales/cards/StoreCardItem/StoreTitle';
import { loadTasksOfDay } from '../../tasks/shared/loadTasks';
import { CheckRecordCard } from '../shared/cards/CheckRecordCard';
import { TaskSection } from '../shared/cards/TaskSection';
import { VisitPeople } from '../shared/cards/VisitPeople';
import { loadVisit } from '../shared/loadVisit';
import type { AccompanyRecord, VisitRecord } from '../shared/records';
import { visitChecks } from '../shared/visitChecks';

const Visit = ({ visit, isManager }: { visit: VisitRecord; isManager?: boolean }) => (
  <View style={styles.part}>
    <Text style={styles.day}>{visit.date_key}</Text>
    <Text style={styles.place}>{`${visit.distance ?? ''}${visit.gis_address ?? ''}`}</Text>
    <VisitPeople seller={visit.bd_name} companion={isManager ? undefined : visit.accomp_name} />
    <Text style={styles.day}>{visit.visit_reason}</Text>
    <Text style={styles.text}>{`${visit.contact_name ?? ''} ${visit.contact_phone ?? ''}`}</Text>
    <Text style={styles.text}>{visit.visit_content}</Text>
    <PhotoGrid images={visit.comp_images} size={50} />
  </View>
);

/** Nothing when no manager came along: his record may be there without anything in it. */
const Accompanied = ({ record }: { record: AccompanyRecord }) =>
  Object.values(record).every(isEmpty) ? null : (
    <View style={styles.part}>
      <Text style={styles.day}>{record.accomp_time}</Text>
      <Text style={styles.place}>{record.gis_address}</Text>
      <VisitPeople companion={record.accomp_name} />
      <Text style={styles.day}>{record.accomp_proposal}</Text>
      <Text style={styles.text}>{record.accomp_reason}</Text>
      <PhotoGrid images={record.imgs} size={50} />
    </View>
  );

interface Params {
  companyId: Id;
  visitId: Id;
  isPoi?: boolean;
  saleId?: Id;
}

/** A visit on site as one card. Managers see their own record of it, too, and the checks, and may add one. */
export default class VisitCardPage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');
  private readonly visitId = this.getParam('visitId');
  private readonly isPoi = Boolean(this.getParam('isPoi'));
  private readonly checks = visitChecks(this.visitId);

  override componentDidMount() {
    const { saleId } = this.params ?? {};
    if (!isEmpty(saleId)) this.untilUnmount(updateMockBdIdIfNeeded(saleId, undefined));
    this.checkParams(['visitId', 'companyId'], () => {
      this.keepFresh(this.checks);
      if (!this.isPoi) this.checks.refresh();
    });
  }

  private readonly load = async () => {
    const visit = await loadVisit(this.visitId);
    const { date_key } = visit.visitDetail;
    const tasks = !this.isPoi && (await loadTasksOfDay('visit', this.companyId, date_key).catch(reportFault));
    return { ...visit, tasks: tasks || [] };
  };

  override render() {
    const { isShowButton = false, checkList = [] } = this.checks.value ?? {};
    const { isManager } = sessionInfo.app;
    if (isEmpty(this.visitId) || isEmpty(this.companyId)) return null;
    return (
      <FormCardPage
        btnText="新增核查记录"
        showBtn={isShowButton}
        onSubmit={() => this.goPage('AddCheckInfo', { visitId: this.visitId })}
      >
        <View style={styles.card}>
          <AnswerView load={this.load}>
            {({ visitDetail, accompDetail, tasks }) => (
              <>
                {!this.isPoi && <StoreTitle info={visitDetail} />}
                <Visit visit={visitDetail} isManager={isManager} />
                {isManager && <Accompanied record={accompDetail ?? {}} />}
                <TaskSection tasks={tasks} />
              </>
            )}
          </AnswerView>
          {isManager && checkList.map(check => <CheckRecordCard key={check.id} info={check} />)}
        </View>
      </FormCardPage>
    );
  }
}

const styles = StyleSheet.create({
  card: { paddingTop: 20, paddingHorizontal: 8 },
  part: { gap: 8, paddingVertical: 12 },
  day: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: colors.ink },
  place: { fontSize: 12, lineHeight: 18, color: colors.grey },
  text: { fontSize: 14, lineHeight: 20, color: colors.darkGrey },
});
