import { isEmpty } from '#/platform/functions';
import { known } from '#/shell/common/text';
import { ServerFigures } from '#/shell/driver/widgets/ServerFigures';
import { Grid } from '#/ui/common/layout/Grid';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import type { SiteData } from './records';

/** The figures of the delivery sites, the main ones above the others. */
export function SiteDataComponent({ data: { titleName, quotas, subQuotas = [] } }: { data: SiteData }) {
  return (
    <View style={styles.card}>
      <View style={styles.titleRow}>
        <View style={styles.mark} />
        <Text style={styles.title}>{titleName}</Text>
      </View>
      <ServerFigures quotas={quotas} cellStyle={styles.figure} totalStyle={styles.total} />
      {subQuotas.length > 0 && (
        <Grid
          data={subQuotas}
          columns={2}
          verticalSpace={8}
          style={styles.details}
          itemStyle={styles.detail}
          renderItem={({ name, total, subTotal }) => (
            <Text style={styles.text}>
              {known`${name}:`}
              {total}
              {!isEmpty(subTotal) && <Text style={styles.subTotal}>{` (${subTotal})`}</Text>}
            </Text>
          )}
        />
      )}
    </View>
  );
}

const styles = CStyleSheet.create({
  card: { gap: 8, margin: 12, padding: 12, borderRadius: 8, backgroundColor: '$container_bg_color' },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  mark: { width: 3, height: 16, marginRight: 8, borderRadius: 2, backgroundColor: '#FA6400' },
  title: { flexShrink: 1, fontSize: '$font_size', fontWeight: 'bold', color: '$text_color' },
  figure: { height: 55 },
  total: { fontSize: 20 },
  details: { borderRadius: 4, backgroundColor: '$page_bg_color' },
  detail: { backgroundColor: 'transparent' },
  text: { fontSize: '$font_size_sm', color: '$text_color' },
  subTotal: { fontSize: '$font_size_hint', color: '#FA6400' },
});
