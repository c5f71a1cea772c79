import { ConfirmBtns } from '#/common-components/ConfirmBtns';
import { DGridButtons } from '#/common-components/cards';
import { Text } from '#/common-components/primitives';
import { DGridQuotas, type Quota, type QuotaShowType } from '#/common-components/quotas';
import { Sample } from './Sample';

const buttons = [
  { name: '联系商户', buttonType: 'ghost-primary' },
  { name: '报告异常', buttonType: 'ghost-primary' },
  { name: '确认送达', buttonType: 'primary' },
  { name: '已超时不能改派', buttonType: 'primary', buttonDisable: true },
];
const quotas: Quota[] = [
  { name: '已送商户', current: 12, total: 30, unit: '家', action_type: 'page' },
  { name: '应收现金', current: '1,208.50', unit: '元', current_color: '$warning_color' },
  { name: '筐', total: 45, unit: '个' },
];
const looks: QuotaShowType[] = ['horizontal', 'vertical_1', 'vertical_2'];

/** The grids that services fill, and the bar at the foot of a choice. */
export default function KitGrids() {
  return (
    <>
      <Sample name="DGridButtons">
        <DGridButtons data={buttons} />
      </Sample>
      {looks.map(showType => (
        <Sample key={showType} name={`DGridQuotas: ${showType}`}>
          <DGridQuotas
            data={quotas.map(quota => ({ quota }))}
            showType={showType}
            columns={showType === 'horizontal' ? 2 : 3}
          />
        </Sample>
      ))}
      <Sample name="ConfirmBtns">
        <ConfirmBtns />
        <ConfirmBtns leftLabel="重置" rightLabel="确认" rightDisable rightType="disabled" />
        <Text style={{ color: '$text_color_sub' }}>在筛选和选择的底部</Text>
      </Sample>
    </>
  );
}
