import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';
import { SegmentProgress } from '#/ui/sales/controls/SegmentProgress';
import type { CompanyProfile } from '../shared/records';

export const hasCoreTarget = ({ core_frequency_target, core_frequency_complete }: CompanyProfile) =>
  !isEmpty(core_frequency_target) && !isEmpty(core_frequency_complete);

/** How often a core merchant has ordered of what is aimed at. */
export function CoreStore({ profile }: { profile: CompanyProfile }) {
  if (!hasCoreTarget(profile)) return null;
  const { core_frequency_target: target, core_frequency_complete: complete } = profile;
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Text style={styles.text}>
          核心商户目标<Text style={styles.blue}>{target}</Text>频，已完成
          <Text style={styles.blue}>{complete}</Text>频
        </Text>
        <Text style={styles.text}>
          <Text style={styles.blue}>{complete}</Text>
          <Text style={styles.grey}>/{target}</Text>
        </Text>
      </View>
      <SegmentProgress
        height={8}
        total={Number(target)}
        list={[{ number: Number(complete), color: colors.blue, from: 'left' }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: 8,
    padding: 16,
    borderBottomWidth: 8,
    borderBottomColor: colors.ground,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  text: { fontSize: 12, fontWeight: 'bold', color: colors.ink },
  blue: { color: colors.blue },
  grey: { color: colors.grey },
});
