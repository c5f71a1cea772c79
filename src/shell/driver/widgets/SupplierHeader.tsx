import { isEmpty } from '#/platform/functions';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import { CopyableText } from './CopyableText';
import { DStatus, type StatusRecord } from './DStatus';
import { Labels } from './Labels';
import type { LabelRecord } from './serverRecords';

export interface SupplierHeaderRecord {
  name?: string;
  status?: StatusRecord;
  description?: string;
  address?: { name?: string };
  labels?: LabelRecord[];
}

const defaults = CStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { flexShrink: 1, fontSize: '$font_size_md', fontWeight: 'bold', color: '$text_color' },
  description: { marginTop: 4, fontSize: '$font_size_hint', lineHeight: 18, color: '$text_color_secondary' },
  labels: { marginTop: 4 },
});

interface SupplierHeaderProps {
  data?: SupplierHeaderRecord;
  styles?: StyleOverrides<typeof defaults>;
}

/** Who or what a card or a section is about. */
export function SupplierHeader({ data = {}, styles: overrides }: SupplierHeaderProps) {
  const styles = useStyles(defaults, overrides);
  const { name, status, description, labels } = data;
  const address = data.address?.name;
  return (
    <View>
      <View style={styles.row}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        {!isEmpty(status?.statusName) && <DStatus data={status} />}
      </View>
      {!isEmpty(description) && <Text style={styles.description}>{description}</Text>}
      {!isEmpty(address) && <CopyableText text={address} />}
      {!isEmpty(labels) && <Labels style={styles.labels} labelsData={labels} />}
    </View>
  );
}
