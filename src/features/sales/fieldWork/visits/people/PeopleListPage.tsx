import { ScrollView, Text } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import type { VisitContact } from '../shared/records';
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
    if (this.isPoi) this.visit.fetchPeopleList();
    else this.checkParams(['type', 'companyId'], this.loadMissing);
  }

  /** The form has loaded the people, unless the network failed just then. */
  private readonly loadMissing = () => {
    const { visit, isInterviewed } = this;
    if (isInterviewed && visit.peopleList.length === 0) visit.fetchPeopleList();
    if (!isInterviewed && visit.visiterList.length === 1) visit.fetchVisiterList();
  };

  private readonly edit = (contact?: VisitContact) => {
    if (this.isPoi) {
      this.goPage('ViewInterviewedPoiAdd', { ...contact, poi_id: this.poiId });
      return;
    }
    this.clickTrace(contact ? clicks.edit : clicks.add, { comp_id: this.companyId });
    this.goPage('ViewInterviewedHomeAdd', { ...contact, companyId: this.companyId });
  };

  private renderRow(person: { name?: string; phone?: string }, id: Id, index: number) {
    const { visit, isInterviewed } = this;
    const { contact_id, accomp_id } = visit.formData;
    return (
      <PersonRow
        key={id}
        name={person.name}
        phone={person.phone}
        isChosen={String(id) === String(isInterviewed ? contact_id : accomp_id)}
        onPress={async () => {
          if (isInterviewed) visit.chooseContact(index);
          else visit.chooseManager(index);
          if (!this.isPoi)
            await nativeBridge.showToast(isInterviewed ? '选择被访人成功' : '选择陪访人成功', 'success');
          this.goBack();
        }}
        onEdit={isInterviewed ? () => this.edit(person) : undefined}
      />
    );
  }

  override render() {
    const { visit, isInterviewed } = this;
    return (
      <SalesPage
        title={isInterviewed ? '选择被访人' : '选择陪访人'}
        right={
          isInterviewed ? (
            <Text accessibilityRole="button" style={{ fontSize: 14 }} onPress={() => this.edit()}>
              新增
            </Text>
          ) : undefined
        }
      >
        {this.isPoi && visit.peopleList.length === 0 && (
          <EmptyPlaceholder tip="暂无联系人，请添加" style={{ flex: 0 }} />
        )}
        <ScrollView>
          {isInterviewed
            ? visit.peopleList.map((contact, index) =>
                this.renderRow(contact, contact.contact_id ?? '', index),
              )
            : visit.visiterList.map((manager, index) =>
                this.renderRow(manager, manager.user_id ?? '', index),
              )}
        </ScrollView>
      </SalesPage>
    );
  }
}
