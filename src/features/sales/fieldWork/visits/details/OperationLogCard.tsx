import { StyleSheet, Text } from 'react-native';
import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { known } from '#/shell/common/text';
import { colors } from '#/ui/common/theme/colors';
import type { OperationRecord } from '../shared/records';

interface Props {
  title: string;
  operations: readonly OperationRecord[];
}

/** What a salesperson did in the app for a merchant on one day; nothing when there was nothing. */
export const OperationLogCard = ({ title, operations }: Props) =>
  operations.length > 0 && (
    <DetailCard title={title}>
      {operations.map(({ date_key, event_type, extend_desc, is_visit }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two entries may be the same
        <Text key={index} style={[styles.entry, index > 0 && styles.divided]}>
          <Text style={styles.grey}>{known`${date_key} `}</Text>
          使用<Text style={styles.name}>{known`【${event_type}】`}</Text>
          {extend_desc}
          <Text style={styles.grey}>{known`（${is_visit}）`}</Text>
        </Text>
      ))}
    </DetailCard>
  );

const styles = StyleSheet.create({
  entry: { fontSize: 14, lineHeight: 20, color: colors.ink },
  divided: { paddingTop: 12, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  grey: { color: colors.grey },
  name: { color: colors.blue },
});
