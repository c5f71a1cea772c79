import { ScrollView } from 'react-native';
import type { Id } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { NavigationBar } from '#/ui/common/layout/NavigationBar';
import { PageView } from '#/ui/common/layout/PageView';
import { colors } from '#/ui/common/theme/colors';
import { Card } from '#/ui/sales/Card';
import { Checkbox } from '#/ui/sales/Checkbox';
import { merchantDetailOperations } from '../operations';
import { merchantOf } from '../shared/merchants';
import type { LabelGroupDetail } from '../shared/records';

const { getLabelGroupByCode, bindLabel } = callsOf(merchantDetailOperations);

interface Params {
  companyId: Id;
  labelGroupCode: Id;
}

interface State {
  /** In place of what is stored. */
  chosen?: Id[];
}

/** Chooses the labels of one group for a merchant. */
export default class StoreTagEditPage extends PageBase<Params, State> {
  override state: State = {};

  private readonly merchant = merchantOf(this, this.getParam('companyId'));
  private readonly groupCode: Id = this.getParam('labelGroupCode');
  private readonly group = new Answer(() => getLabelGroupByCode(this.query), true);
  private get query() {
    return { company_id: this.merchant.companyId, label_group_code: this.groupCode };
  }

  override componentDidMount() {
    this.checkParams(['companyId', 'labelGroupCode'], this.group.refresh);
  }

  private get chosen() {
    if (this.state.chosen) return this.state.chosen;
    const { label_group_info, label_list = [] } = this.group.value ?? {};
    const stored = label_list
      .filter(({ is_selected }) => isYes(is_selected))
      .map(({ label_code = '' }) => label_code);
    return isYes(label_group_info?.is_multi_select) ? stored : stored.slice(0, 1);
  }

  private readonly submit = submitOnce(async () => {
    this.clickTrace(salesClickIds.ViewStoreTagEdit.label, { labelGroup: Number(this.groupCode) });
    await bindLabel({ ...this.query, label_codes: this.chosen });
    await nativeBridge.showToast('提交成功', 'success');
    this.merchant.labels.reload();
    this.finishPage();
  });

  private readonly renderGroup = ({ label_group_info: info, label_list = [] }: LabelGroupDetail) => {
    if (!info) return null;
    const { chosen } = this;
    const choices = label_list.map(({ label_code = '', label_name = '' }) => (
      <Checkbox.Item key={label_code} value={label_code} label={label_name} />
    ));
    return (
      <Card>
        <Card.Header title={info.label_group_desc} />
        <Card.Body>
          {isYes(info.is_multi_select) ? (
            <Checkbox multiple column={3} value={chosen} onChange={codes => this.setState({ chosen: codes })}>
              {choices}
            </Checkbox>
          ) : (
            <Checkbox
              column={3}
              value={chosen[0] ?? ''}
              onChange={code => this.setState({ chosen: code === '' ? [] : [code] })}
            >
              {choices}
            </Checkbox>
          )}
        </Card.Body>
      </Card>
    );
  };

  override render() {
    const { label_group_info: info } = this.group.value ?? {};
    return (
      <PageView>
        <NavigationBar
          title={info?.label_group_name}
          right={info && '提交'}
          rightTextStyle={{ fontSize: 14, color: colors.ink }}
          onPressRight={this.submit}
        />
        <ScrollView>
          <AnswerView answer={this.group}>{this.renderGroup}</AnswerView>
        </ScrollView>
      </PageView>
    );
  }
}
