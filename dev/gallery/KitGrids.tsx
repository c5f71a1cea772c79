/*
 * Shows a grid of buttons and the two-button confirm bar, with default and with custom labels,
 * from fixed data and without handlers.
 */
import { ConfirmBtns } from '#/common-components/ConfirmBtns';
import { DGridButtons } from '#/common-components/cards';
import { Text } from '#/common-components/primitives';
import { Sample } from './Sample';

/**
 * The last entry combines a primary look with buttonDisable; the other three leave the flag out.
 */
const buttons = [
  { name: '联系商户', buttonType: 'ghost-primary' },
  { name: '报告异常', buttonType: 'ghost-primary' },
  { name: '确认送达', buttonType: 'primary' },
  { name: '已超时不能改派', buttonType: 'primary', buttonDisable: true },
];

/** The grids that services fill, and the bar at the foot of a choice. */
export default function KitGrids() {
  // The first ConfirmBtns shows its defaults, the second overrides both labels and disables the
  // right side.
  return (
    <>
      <Sample name="DGridButtons">
        <DGridButtons data={buttons} />
      </Sample>
      <Sample name="ConfirmBtns">
        <ConfirmBtns />
        <ConfirmBtns leftLabel="重置" rightLabel="确认" rightDisable rightType="disabled" />
        <Text style={{ color: '$text_color_sub' }}>在筛选和选择的底部</Text>
      </Sample>
    </>
  );
}
