import { LabelledRow } from '#/features/sales/blocks/facts/LabelledRow';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { ReturnRecord } from './records';

interface Props extends ReturnRecord {
  labelWidth?: number;
}

/** Who fetches the goods, with a way to call him. */
export const DriverRow = ({ driver_name, driver_phone, labelWidth }: Props) => (
  <LabelledRow
    label="司机姓名:"
    width={labelWidth}
    value={driver_name}
    link={{ text: '联系司机', onPress: () => nativeBridge.callPhone(driver_phone) }}
  />
);
