import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { LabelledRow } from '#/features/sales/blocks/facts/LabelledRow';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { Indicators } from './indicators';
import { distributionOperations } from './operations';

const { targetInitData } = callsOf(distributionOperations);

/** Which salespeople get targets, for which days, and for which figures. */
export default class TargetPage extends PageBase {
  private readonly indicators = new Indicators();

  private readonly load = async () => {
    const options = await targetInitData();
    this.indicators.show(options.type_list ?? []);
    return options;
  };

  private readonly openIndicators = () =>
    this.goPage('TargetIndicatorChooserPage', { indicators: this.indicators });

  override render() {
    return (
      <SalesPage title="目标分配">
        <PageScroll contentContainerStyle={{ padding: 12 }}>
          <AnswerView isLasting load={this.load}>
            {({ user_list = [], date_list = [] }) => (
              <DetailCard>
                <LabelledRow
                  label="执行销售"
                  value={user_list.map(({ user_name }) => user_name).join('、')}
                />
                {/* With hyphens that no line breaks at. */}
                <LabelledRow label="目标日期" value={date_list.join('、').replaceAll('-', '\u2011')} />
                <LabelledRow
                  label="指标"
                  value={this.indicators.chosen.map(({ target_name }) => target_name).join('、')}
                  link={{ text: '查看', onPress: this.openIndicators }}
                />
              </DetailCard>
            )}
          </AnswerView>
        </PageScroll>
      </SalesPage>
    );
  }
}
