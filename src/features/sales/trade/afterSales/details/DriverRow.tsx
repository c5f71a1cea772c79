import { StyleSheet, View } from 'react-native';
import { LabelledRow } from '#/features/sales/blocks/facts/LabelledRow';
import { CallDriver } from '../../orders/shared/CallDriver';
import type { ReturnRecord } from './records';

interface Props extends ReturnRecord {
  labelWidth?: number;
}

/** Who fetches the goods, with a way to call him. */
export const DriverRow = ({ driver_name, driver_phone, labelWidth }: Props) => (
  <View style={styles.row}>
    <View style={styles.name}>
      <LabelledRow label="司机姓名:" width={labelWidth} value={driver_name} />
    </View>
    <CallDriver phone={driver_phone} />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8 }, name: { flex: 1 } });
