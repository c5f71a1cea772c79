import { askText } from '#/features/driver/branchReceiving/shared/askText';
import { CStyleSheet, Text } from '#/ui/common/primitives';
import type { WeightContent } from './records';

/** Asks what the goods weigh now. The service judges whatever the driver types. */
export const showWeightInspection = ({ shipmentWeight }: WeightContent = {}) =>
  askText({
    title: '称重抽检',
    yes: '提交',
    placeholder: '请输入实际重量(含容器)',
    unit: '斤',
    children: <Text style={styles.sent}>{`发运重量${shipmentWeight || 0}(含容器)`}</Text>,
  });

const styles = CStyleSheet.create({ sent: { fontSize: '$font_size', color: '$text_color' } });
