import { known } from '#/shell/common/text';
import { Labels } from '#/shell/driver/widgets/Labels';
import { ServerCard } from '#/shell/driver/widgets/ServerCard';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { Grid } from '#/ui/common/layout/Grid';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import type { SortShortageEntry } from './records';

interface SortManagerItemProps {
  data: SortShortageEntry;
  onButtonPress: (button: ServerButton) => void;
}

/** Goods that were short, with what is known of them. */
export function SortManagerItem({ data, onButtonPress }: SortManagerItemProps) {
  const { header = {}, quotas, opInfo } = data;
  const facts = quotas?.data ?? [];
  return (
    <ServerCard
      data={{ opInfo }}
      header={
        <>
          <View style={styles.header}>
            <View style={styles.texts}>
              <Text style={styles.name}>{header.name}</Text>
              <Text style={styles.desc}>{header.desc}</Text>
            </View>
            {header.labels && <Labels labelsData={header.labels} />}
          </View>
          {facts.length > 0 && (
            <Grid
              data={facts}
              columns={2}
              verticalSpace={5}
              style={styles.facts}
              renderItem={({ key, value }) => (
                <View style={styles.fact}>
                  <Text style={styles.key}>{known`${key}:`}</Text>
                  <Text style={styles.value}>{value}</Text>
                </View>
              )}
            />
          )}
        </>
      }
      onButtonPress={onButtonPress}
    />
  );
}

const styles = CStyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  texts: { flex: 1, marginRight: 8 },
  name: { fontSize: '$font_size_md', fontWeight: 'bold', color: '$text_color' },
  desc: { marginTop: 4, fontSize: '$font_size_hint', color: '$text_color_secondary' },
  facts: { paddingHorizontal: 0 },
  fact: { flexDirection: 'row' },
  key: { marginRight: 4, fontSize: '$font_size_sm', color: '$text_color_secondary' },
  value: { flex: 1, fontSize: '$font_size_sm', color: '$text_color' },
});
