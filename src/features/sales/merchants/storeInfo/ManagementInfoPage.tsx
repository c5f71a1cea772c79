import { StyleSheet, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { InputItem } from '#/ui/sales/InputItem';
import { FormPage } from '../../blocks/formRows/FormPage';
import { useWholeNumber } from '../../blocks/formRows/WholeNumberItem';
import type { NameMap } from '../merchantDetail/shared/companyDetail';
import { finishEdit } from '../merchantDetail/shared/finishEdit';
import { getCompanyDetailNew } from '../merchantDetail/shared/merchantCalls';
import { merchantOf } from '../merchantDetail/shared/merchants';

const clicks = salesClickIds.ManagementInfoEdit;

const figures = {
  per_consume_amount: '人均消费额(元)',
  daily_sales_amount: '日均销售额(元)',
  daily_purchase_amount: '日实际采购额(元)',
} as const;
type Figure = keyof typeof figures;
const figureNames = Object.entries(figures) as [Figure, string][];

interface Params {
  companyId: Id;
}

interface State extends Partial<Record<Figure, Id>> {
  /** Where merchants can buy, by codes; nothing before the record is here. */
  offered?: NameMap;
  /** Where this one does. */
  chosen: NameMap;
}

interface FigureRowProps {
  title: string;
  value?: Id;
  onChange: (figure: string) => void;
}

/** Whole yuan to type. */
const FigureRow = ({ title, value, onChange }: FigureRowProps) => (
  <InputItem {...useWholeNumber(value, onChange)} labelNumber={8} placeholder="请输入">
    {title}
  </InputItem>
);

/** What a merchant turns over and spends, and where he buys. */
export default class ManagementInfoPage extends PageBase<Params, State> {
  override state: State = { chosen: {} };

  private readonly merchant = merchantOf(this, this.getParam('companyId'));
  /** What the form began with. */
  private stored = this.state;

  override componentDidMount() {
    this.checkParams(['companyId']);
  }

  private readonly load = async () => {
    const { purchase = {}, ...record } = await getCompanyDetailNew({ comp_id: this.merchant.companyId });
    const { purchase_source: offered = {}, purchase_source_db: chosen = {} } = purchase;
    const { per_consume_amount, daily_sales_amount, daily_purchase_amount } = record;
    this.stored = { offered, chosen, per_consume_amount, daily_sales_amount, daily_purchase_amount };
    const { companyId } = this.merchant;
    const fields = Object.keys(figures) as Figure[];
    this.setState(this.stored, () => this.keepState(`figures of ${companyId}`, 'chosen', ...fields));
  };

  private report(click: number) {
    this.clickTrace(click, { comp_id: this.merchant.companyId });
  }

  private readonly chooseSources = async () => {
    const { offered, chosen } = this.state;
    this.report(clicks.source);
    const { companyId } = this.merchant;
    const sources = await this.askPage('PurchaseSourceEdit', { companyId, offered, chosen });
    if (sources) this.setState({ chosen: sources });
  };

  private readonly save = async () => {
    const { offered: _, chosen, ...record } = this.state;
    this.report(clicks.save);
    const filled = Object.entries({ ...record, purchase_source: Object.keys(chosen).join(',') }).filter(
      ([, value]) => !isEmpty(value),
    );
    const saved = this.merchant.editCompany(Object.fromEntries(filled));
    await finishEdit(this, this.merchant, saved, '操作成功');
  };

  override render() {
    const { chosen } = this.state;
    if (isEmpty(this.merchant.companyId)) return null;
    return (
      <FormPage
        title="编辑信息"
        onBack={() => {
          this.report(clicks.back);
          this.goBack();
        }}
        submitText="保存"
        load={this.load}
        hasInput={Object.entries(this.stored).some(
          ([name, value]) => this.state[name as keyof State] !== value,
        )}
        isComplete
        onSubmit={this.save}
      >
        {() => (
          <View style={styles.rows}>
            {figureNames.map(([field, title]) => (
              <FigureRow
                key={field}
                title={title}
                value={this.state[field]}
                onChange={figure => this.setState({ [field]: figure } as Pick<State, Figure>)}
              />
            ))}
            <InputItem
              editable={false}
              multiline
              border={false}
              arrow="right"
              placeholder="请选择"
              value={Object.values(chosen).join(',')}
              unEditableStyle={styles.sources}
              onPress={this.chooseSources}
            >
              采购来源
            </InputItem>
          </View>
        )}
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  rows: { backgroundColor: colors.white },
  sources: { color: colors.darkGrey },
});
