import type { ReactNode } from 'react';
import { SupplierHeader, type SupplierHeaderRecord } from '#/shell/driver/widgets/SupplierHeader';
import { CStyleSheet, View } from '#/ui/common/primitives';

interface Props {
  header?: SupplierHeaderRecord;
  children?: ReactNode;
}

/** Materials under the header of what they belong to. */
export function Section({ header, children }: Props) {
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <SupplierHeader data={header} />
      </View>
      {children}
    </View>
  );
}

const styles = CStyleSheet.create({
  section: { backgroundColor: '$container_bg_color' },
  header: { paddingHorizontal: 16, paddingVertical: 12 },
});
