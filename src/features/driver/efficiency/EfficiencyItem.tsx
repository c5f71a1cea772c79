import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { fontNamed } from '#/platform/ui/fontNamed';
import { CStyleSheet, FastImage, Text, View } from '#/ui/common/primitives';
import { GridStoreQuotas } from '#/ui/common/quotas/StoreQuotas';
import type { WorkReportIndex } from './operations';

const icons = ['warehouse', 'check', 'delivery', 'forward', 'reverse', 'pandect', 'fuwu', 'fare', 'guanli'];

/** One figure of the work report on a card. */
export function EfficiencyItem({ data: { header = {}, quotas, detail } }: { data: WorkReportIndex }) {
  const { imageType = 0, indexName, indexTimes } = header;
  const figures = quotas?.data ?? [];
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <FastImage
          style={styles.icon}
          source={{ uri: imgUrl(`common/icon_${icons[imageType - 1] ?? 'delivery'}`) }}
        />
        <Text style={styles.name}>{indexName}</Text>
        {!isEmpty(indexTimes) && <Text style={styles.badge}>{indexTimes}</Text>}
      </View>
      <GridStoreQuotas
        data={figures.map(({ name, current, action_type }) => ({
          name,
          value: current,
          jump_type: action_type,
        }))}
        columns={Math.max(1, Math.min(3, figures.length))}
        numberOfLines={2}
        styles={figureStyles}
      />
      {detail && (
        <View style={styles.detail}>
          <FastImage style={styles.clock} source={{ uri: imgUrl('common/icon_time_outlined') }} />
          <Text style={styles.note}>
            {detail.operationCountName}
            {detail.count}
          </Text>
          <Text style={styles.note}>
            {detail.averageTimeName}
            {detail.averageTime}
          </Text>
        </View>
      )}
    </View>
  );
}

/** The service names a figure by its value, and says below what it measures. */
const figureStyles = CStyleSheet.create({
  labelText: {
    fontFamily: fontNamed('DIN'),
    fontSize: '$font_size_xl',
    fontWeight: 'bold',
    color: '$text_color',
  },
  valueWrap: { marginTop: 4 },
  valueText: { fontSize: '$font_size_hint', fontWeight: 'normal', color: '$text_color_sub' },
});

const styles = CStyleSheet.create({
  card: {
    marginHorizontal: 16,
    padding: 12,
    gap: 12,
    borderRadius: 8,
    backgroundColor: '$container_bg_color',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 24, height: 24 },
  name: { flex: 1, fontSize: 18, fontWeight: 'bold', color: '$text_color' },
  // In the corner of the card, whose padding it takes back.
  badge: {
    alignSelf: 'flex-start',
    marginTop: -12,
    marginRight: -12,
    paddingHorizontal: 8,
    borderRadius: 8,
    fontSize: 12,
    color: '$text_color_revert',
    backgroundColor: '$primary_color',
  },
  detail: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderRadius: 4,
    // The page's own grey: only inside the card it shows.
    backgroundColor: '$border_color',
  },
  clock: { width: 14, height: 14 },
  note: { fontSize: 12, color: '$text_color_sub' },
});
