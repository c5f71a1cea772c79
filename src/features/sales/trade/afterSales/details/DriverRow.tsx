import { LabelledRow } from '#/features/sales/blocks/facts/LabelledRow';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { ReturnRecord } from './records';

/** Who fetches the goods, with a way to call him. */
export const DriverRow = ({ driver_name, driver_phone }: ReturnRecord) => (
  <LabelledRow
    label="司机姓名:"
    value={driver_name}
    link={{ text: '联系司机', onPress: () => nativeBridge.callPhone(driver_phone) }}
  />
);
