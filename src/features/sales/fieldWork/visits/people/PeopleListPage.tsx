import { isEmpty, same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import type { AccompanyingManager, VisitContact } from '../shared/records';
import { merchantVisits, poiVisits } from '../shared/VisitStore';
import { PersonRow } from './PersonRow';

const clicks = salesClickIds.ViewInterViewedHomeList;

interface Params {
  companyId?: Id;
  poi_id?: Id;
  type?: string | number;
}

/** Whom the salesperson met at a merchant's or another place, or which manager came along. */
export default class PeopleListPage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId') ?? '';
  /** The place is no merchant yet. */
  private readonly poiId = this.getParam('poi_id') ?? '';
  private readonly isPoi = !isEmpty(this.poiId);
  private readonly isInterviewed = this.isPoi || Number(this.getParam('type')) === 0;
  private readonly visit = this.isPoi
    ? poiVisits.of(this, this.poiId)
    : merchantVisits.of(this, this.companyId);

  override componentDidMount() {
    if (this.isPoi) this.visit.people.refresh();
    else this.checkParams(['type', 'companyId'], this.loadMissing);
  }

  /** The form has loaded the people, unless the network failed just then. */
  private readonly loadMissing = () => {
    const answer = this.isInterviewed ? this.visit.people : this.visit.managers;
    if (!answer.isKnown) answer.refresh();
  };

  private readonly edit = (contact?: VisitContact) => {
    if (this.isPoi) {
      this.goPage('ViewInterviewedPoiAdd', { ...contact, poi_id: this.poiId });
      return;
    }
    this.clickTrace(contact ? clicks.edit : clicks.add, { comp_id: this.companyId });
    this.goPage('ViewInterviewedHomeAdd', { ...contact, companyId: this.companyId });
  };

  private async leaveWith(success: string) {
    if (!this.isPoi) await nativeBridge.showToast(success, 'success');
    this.finishPage();
  }

  private readonly renderPeople = (people: readonly VisitContact[]) => {
    const { visit } = this;
    if (people.length === 0) return <EmptyPlaceholder tip="暂无联系人，请添加" style={{ flex: 0 }} />;
    return (
      <PageScroll>
        {people.map((contact, index) => (
          <PersonRow
            key={contact.contact_id}
            name={contact.name}
            phone={contact.phone}
            isChosen={same(contact.contact_id, visit.formData.contact_id)}
            onPress={() => {
              visit.chooseContact(contact, index);
              this.leaveWith('选择被访人成功');
            }}
            onEdit={() => this.edit(contact)}
          />
        ))}
      </PageScroll>
    );
  };

  private readonly renderManagers = (managers: readonly (AccompanyingManager & { name?: string })[]) => {
    const { visit } = this;
    return (
      <PageScroll>
        {managers.map((manager, index) => (
          <PersonRow
            key={manager.user_id ?? ''}
            name={manager.name}
            phone={manager.phone}
            isChosen={same(manager.user_id ?? '', visit.formData.accomp_id)}
            onPress={() => {
              visit.chooseManager(index, manager);
              this.leaveWith('选择陪访人成功');
            }}
          />
        ))}
      </PageScroll>
    );
  };

  override render() {
    const { visit, isInterviewed } = this;
    return (
      <SalesPage
        title={isInterviewed ? '选择被访人' : '选择陪访人'}
        right={isInterviewed ? '新增' : undefined}
        onPressRight={() => this.edit()}
      >
        {isInterviewed ? (
          <AnswerView answer={visit.people}>{this.renderPeople}</AnswerView>
        ) : (
          <AnswerView answer={visit.managers}>{this.renderManagers}</AnswerView>
        )}
      </SalesPage>
    );
  }
}
