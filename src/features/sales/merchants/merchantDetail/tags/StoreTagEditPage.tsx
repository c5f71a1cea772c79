import { ScrollView } from 'react-native';
import type { Id } from '#/platform/navigation';
import { reportFault } from '#/shell/common/reportFault';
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
  group: LabelGroupDetail;
  chosen: Id[];
}

/** Chooses the labels of one group for a merchant. */
export default class StoreTagEditPage extends PageBase<Params, State> {
  override state: State = { group: {}, chosen: [] };

  private readonly merchant = merchantOf(this, this.getParam('companyId'));
  private readonly groupCode: Id = this.getParam('labelGroupCode');
  private get query() {
    return { company_id: this.merchant.companyId, label_group_code: this.groupCode };
  }

  override componentDidMount() {
    this.checkParams(['companyId', 'labelGroupCode'], () => this.load().catch(reportFault));
  }

  private async load() {
    const group = await getLabelGroupByCode(this.query);
    const { label_group_info, label_list = [] } = group;
    if (!label_group_info) return;
    const chosen = label_list
      .filter(({ is_selected }) => Number(is_selected) === 1)
      .map(({ label_code = '' }) => label_code);
    const isMultiple = Number(label_group_info.is_multi_select) === 1;
    this.setState({ group, chosen: isMultiple ? chosen : chosen.slice(0, 1) });
  }

  private readonly submit = submitOnce(async () => {
    // What isn't known yet would be stored as no label at all.
    if (!this.state.group.label_group_info) return;
    this.clickTrace(salesClickIds.ViewStoreTagEdit.label, { labelGroup: Number(this.groupCode) });
    await bindLabel({ ...this.query, label_codes: this.state.chosen });
    await nativeBridge.showToast('提交成功', 'success');
    this.merchant.labels.reload();
    this.finishPage();
  });

  override render() {
    const { group, chosen } = this.state;
    const { label_group_info: info, label_list = [] } = group;
    const choices = label_list.map(({ label_code = '', label_name = '' }) => (
      <Checkbox.Item key={label_code} value={label_code} label={label_name} />
    ));
    return (
      <PageView>
        <NavigationBar
          title={info?.label_group_name}
          right="提交"
          rightTextStyle={{ fontSize: 14, color: colors.ink }}
          onPressRight={this.submit}
        />
        <ScrollView>
          {info && (
            <Card>
              <Card.Header title={info.label_group_desc} />
              <Card.Body>
                {Number(info.is_multi_select) === 1 ? (
                  <Checkbox
                    multiple
                    column={3}
                    value={chosen}
                    onChange={codes => this.setState({ chosen: codes })}
                  >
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
          )}
        </ScrollView>
      </PageView>
    );
  }
}
