import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { ChoiceCard } from '../../blocks/choice/ChoiceCard';
import { FormPage } from '../../blocks/formRows/FormPage';
import type { CompanyDetailRecord, NameMap } from '../merchantDetail/shared/companyDetail';
import { finishEdit } from '../merchantDetail/shared/finishEdit';
import { getCompanyDetailNew } from '../merchantDetail/shared/merchantCalls';
import { merchantOf } from '../merchantDetail/shared/merchants';

const clicks = salesClickIds.ViewStoreBusTimeEdit;

interface Params {
  companyId: Id;
}

interface State {
  /** What the merchant can choose from; nothing before it is loaded. */
  offered: NonNullable<CompanyDetailRecord['business_day']>;
  /** Codes, in the order in which they were chosen. */
  days: string[];
  periods: string[];
}

/** For a merchant who has none yet, the service may send a code with an empty name. */
const codesOf = (names: NameMap = {}) => (Object.values(names).join(',') ? Object.keys(names) : []);
const optionsOf = (names: NameMap = {}) => Object.entries(names).map(([value, label]) => ({ value, label }));

/** On which days a merchant is open, and when. */
export default class BusinessHoursPage extends PageBase<Params, State> {
  override state: State = { offered: {}, days: [], periods: [] };

  private readonly merchant = merchantOf(this, this.getParam('companyId'));

  override componentDidMount() {
    this.checkParams(['companyId']);
  }

  private readonly load = async () => {
    const { business_day: offered = {} } = await getCompanyDetailNew({ comp_id: this.merchant.companyId });
    const { weekday_db, weekdayStatus_db } = offered;
    this.setState({ offered, days: codesOf(weekday_db), periods: codesOf(weekdayStatus_db) });
  };

  private report(click: number) {
    this.clickTrace(click, { comp_id: this.merchant.companyId });
  }

  private readonly save = async () => {
    const { days, periods } = this.state;
    this.report(clicks.confirm);
    const hours = { business_day: days.join(','), business_period: periods.join(',') };
    await finishEdit(this, this.merchant, this.merchant.editCompany(hours), '操作成功');
  };

  override render() {
    const { offered, days, periods } = this.state;
    if (isEmpty(this.merchant.companyId)) return null;
    return (
      <FormPage
        title="营业时间"
        onBack={() => {
          this.report(clicks.back);
          this.goBack();
        }}
        submitText="确定"
        load={this.load}
        isComplete={days.length > 0 && periods.length > 0}
        onSubmit={this.save}
      >
        {() => (
          <>
            <ChoiceCard
              multiple
              heading="营业日"
              options={optionsOf(offered.weekday)}
              chosen={days}
              onChange={chosen => {
                this.setState({ days: chosen.filter(code => offered.weekday?.[code]) });
                this.report(clicks.businessHours);
              }}
            />
            <ChoiceCard
              multiple
              heading="时段"
              options={optionsOf(offered.weekdayStatus)}
              chosen={periods}
              onChange={chosen => {
                this.setState({ periods: chosen.filter(code => offered.weekdayStatus?.[code]) });
                this.report(clicks.timeInterval);
              }}
            />
          </>
        )}
      </FormPage>
    );
  }
}
