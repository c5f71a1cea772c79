import { StyleSheet, Text, View } from 'react-native';
import { PhotoGrid } from '#/features/sales/blocks/photos/PhotoGrid';
import { hidePhoneNum, isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import type { Flag } from '#/platform/numbers';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { reportFault } from '#/shell/common/reportFault';
import { PageBase } from '#/shell/sales/PageBase';
import { updateMockBdIdIfNeeded } from '#/shell/sales/request/mockIds';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { Item } from '#/ui/sales/formRows/Item';
import { loadTodayTaskGroups } from '../../tasks/shared/loadTasks';
import { CheckCountRow } from '../shared/cards/CheckCountRow';
import { loadVisit } from '../shared/loadVisit';
import { visitChecks } from '../shared/visitChecks';
import { loadPhoneVisit } from './loadPhoneVisit';

/** What the page shows of a visit, on site or by phone. */
interface ShownVisit {
  companyName?: string;
  companyId?: Id;
  seller?: string;
  time?: string;
  reason?: string;
  content?: string;
  person?: string;
  phone?: string;
  /** Of a call. */
  status?: Flag;
  images?: string[];
  /** How many tasks the merchant has today; nothing when that isn't asked for. */
  taskCount?: number;
}

interface Params {
  companyId?: Id;
  visitId?: Id;
  isTelVisit?: boolean;
  type?: string;
  saleId?: Id;
  positionId?: Id;
}

/** A visit on site or by phone, opened from the list of a salesperson ("SALER") or of a merchant ("STORE"). */
export default class VisitRowsPage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId') ?? '';
  private readonly visitId = this.getParam('visitId') ?? '';
  private readonly isTelVisit = Boolean(this.getParam('isTelVisit'));
  private readonly isOfSaler = this.getParam('type') === 'SALER';
  private readonly hasTasks = !this.isTelVisit && this.getParam('type') === 'STORE';
  private readonly checks = visitChecks(this.visitId);

  override componentDidMount() {
    const { saleId, positionId } = this.params ?? {};
    if (!isEmpty(saleId)) this.untilUnmount(updateMockBdIdIfNeeded(saleId, positionId));
    this.checkParams(['visitId'], () => {
      this.keepFresh(this.checks);
      if (!this.isTelVisit && this.isOfSaler) this.checks.refresh();
    });
  }

  private readonly load = async (): Promise<ShownVisit> => {
    if (this.isTelVisit) {
      const call = await loadPhoneVisit(this.companyId, this.visitId);
      return {
        companyName: call.company_name,
        companyId: call.company_id,
        seller: call.bd_name,
        time: call.format_time,
        reason: call.visit_reason,
        content: call.comment,
        person: call.visit_person_name,
        phone: call.visit_person_phone,
        status: call.status,
      };
    }
    const [{ visitDetail: visit }, tasks] = await Promise.all([
      loadVisit(this.visitId),
      this.hasTasks ? loadTodayTaskGroups(this.companyId).catch(reportFault) : undefined,
    ]);
    return {
      companyName: visit.comp_name,
      companyId: visit.comp_id,
      seller: visit.bd_name,
      time: visit.date_key,
      reason: visit.visit_reason,
      content: visit.visit_content,
      person: visit.contact_name,
      phone: visit.contact_phone,
      images: visit.comp_images,
      taskCount: tasks?.length,
    };
  };

  private readonly openMerchant = () => this.goPage('ViewNewStoreDetail', { companyId: this.companyId });

  private renderRows(visit: ShownVisit) {
    const isConnected = Number(visit.status) === 1;
    return (
      <>
        {!isEmpty(visit.status) && (
          <View style={styles.result}>
            <Text style={styles.text}>
              通话结果:
              <Text style={!isConnected && styles.wrong}>{isConnected ? '已接通' : '未接通'}</Text>
            </Text>
          </View>
        )}
        {this.isOfSaler && (
          <View>
            <Item title="商户名称" value={visit.companyName} showArrow showLine onPress={this.openMerchant} />
            <Item title="商户ID" value={visit.companyId} showArrow onPress={this.openMerchant} />
          </View>
        )}
        <View>
          <Item title="销售姓名" value={visit.seller} showLine />
          <Item title="拜访时间" value={visit.time} />
          <Item title="拜访原因" value={visit.reason || '无'} labelLines={3} showLine />
          <Item title="拜访详情" value={visit.content || '无'} labelLines={3} showLine />
          {this.hasTasks && (
            <Item
              title="今日任务"
              value={`${visit.taskCount ?? '-'}项`}
              valueType="blue"
              showArrow
              showLine
              onPress={() => this.goPage('ViewTaskToday', { companyId: this.companyId })}
            />
          )}
          <Item
            title="拜访人"
            value={visit.person || '无'}
            footer={visit.phone && hidePhoneNum(visit.phone)}
            showLine={this.hasTasks}
          />
          {!this.isTelVisit && (
            <Item
              title="门脸照片"
              right={<PhotoGrid images={visit.images} size={56} style={styles.photos} />}
            />
          )}
        </View>
      </>
    );
  }

  override render() {
    const { isShowButton, checkList } = this.checks.value ?? {};
    return (
      <SalesPage
        title="拜访详情"
        style={{ backgroundColor: colors.white }}
        right={isShowButton && !this.isTelVisit ? '增加核查' : undefined}
        onPressRight={() => this.goPage('AddCheckInfo', { visitId: this.visitId })}
      >
        <PageScroll contentContainerStyle={styles.groups}>
          <AnswerView load={this.load}>{visit => this.renderRows(visit)}</AnswerView>
          {!this.isTelVisit && <CheckCountRow checkList={checkList} />}
        </PageScroll>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  groups: { gap: 8, paddingVertical: 8 },
  result: { height: 48, justifyContent: 'center', paddingHorizontal: 16, backgroundColor: colors.white },
  text: { fontSize: 14, color: colors.ink },
  wrong: { color: colors.red },
  photos: { flex: 1, justifyContent: 'flex-end' },
});
