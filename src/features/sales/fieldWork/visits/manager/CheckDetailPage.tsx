import { StyleSheet, View } from 'react-native';
import { FormCardPage } from '#/features/sales/blocks/formRows/FormCardPage';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { StoreTitle } from '#/ui/sales/cards/StoreCardItem/StoreTitle';
import { visitOperations } from '../operations';
import { CheckRecordCard } from '../shared/cards/CheckRecordCard';
import { VisitRow } from '../shared/cards/VisitRow';
import { loadVisit } from '../shared/loadVisit';
import type { VisitRecord } from '../shared/records';

const { getCheckDetail } = callsOf(visitOperations);

const CheckedVisit = ({ visit }: { visit: VisitRecord }) => (
  <VisitRow
    images={visit.comp_images ?? []}
    title={visit.visit_reason}
    seller={visit.bd_name}
    companion={visit.accomp_name}
    time={visit.date_key}
    note={`${visit.comp_name ?? ''} ${visit.comp_id ?? ''}`}
    distance={visit.distance}
  />
);

interface Params {
  check_id: Id;
  visit_id?: Id;
  company_name?: string;
  company_id?: Id;
  isPoi?: boolean;
}

/** A manager's check, with the visit that it is about. */
export default class CheckDetailPage extends PageBase<Params> {
  private readonly checkId = this.getParam('check_id');

  override componentDidMount() {
    this.checkParams(['check_id']);
  }

  private readonly loadCheck = () => getCheckDetail({ check_id: this.checkId });
  private readonly loadVisit = () => loadVisit(this.getParam('visit_id') ?? '');

  override render() {
    if (isEmpty(this.checkId)) return null;
    const { company_name, company_id, isPoi } = this.params ?? {};
    return (
      <FormCardPage noBtn>
        <View style={styles.card}>
          {!isPoi && (
            <StoreTitle
              info={{ comp_name: company_name, comp_id: company_id }}
              onClick={() => this.goPage('StoreDetail', { companyId: company_id })}
            />
          )}
          <AnswerView load={this.loadVisit}>
            {({ visitDetail }) => (
              <View style={styles.visit}>
                <CheckedVisit visit={visitDetail} />
              </View>
            )}
          </AnswerView>
          <AnswerView load={this.loadCheck}>{check => <CheckRecordCard info={check} />}</AnswerView>
        </View>
      </FormCardPage>
    );
  }
}

const styles = StyleSheet.create({
  card: { paddingTop: 20, paddingHorizontal: 8 },
  visit: { marginHorizontal: -12 },
});
