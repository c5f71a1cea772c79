import { imgUrl } from '#/platform/images';
import { NoticeInfo } from '#/shell/driver/widgets/NoticeInfo';
import { isLink, type ServerActionFields, type ServerQuota } from '#/shell/driver/widgets/serverRecords';
import { Profit } from '#/ui/common/cards/Profit';
import { CStyleSheet, FastImage, Text, View } from '#/ui/common/primitives';
import { DGridQuotas } from '#/ui/common/quotas/DGridQuotas';
import type { MonitorQuotaCard } from './records';

interface QuotaCardProps {
  data: MonitorQuotaCard;
  onHeaderPress: (action: ServerActionFields) => void;
  onQuotaPress: (quota: ServerQuota) => void;
}

/** One group of the day's figures, or a warning of late drivers. */
export function QuotaCard({ data: { header, quotas, tips }, onHeaderPress, onQuotaPress }: QuotaCardProps) {
  const { type, data = [] } = quotas ?? {};
  const isWarning = type === 'vertical_1';
  const isAllOnTime = isWarning && data.every(({ current }) => current === '0');
  return (
    <View style={styles.card}>
      {header && (
        <Profit
          data={header}
          markColor={header.markColor}
          headerType={isLink(header) ? 'right' : 'null'}
          style={styles.header}
          onPressHeader={() => onHeaderPress(header)}
        />
      )}
      {isAllOnTime ? (
        <View style={styles.onTime}>
          <FastImage style={styles.thumb} source={{ uri: imgUrl('common/icon_zan') }} />
          <Text style={styles.praise}>很棒！当前暂无晚点哦！</Text>
        </View>
      ) : (
        <DGridQuotas
          showType={type}
          columns={3}
          verticalSpace={0}
          data={data.map(quota => ({
            quota: { current_color: isWarning ? '$warning_color' : '$text_color', ...quota },
            style: isWarning && styles.warning,
          }))}
          onQuotaPress={onQuotaPress}
        />
      )}
      <NoticeInfo data={tips} style={styles.notices} />
    </View>
  );
}

const styles = CStyleSheet.create({
  card: {
    marginTop: 8,
    marginHorizontal: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: '$container_bg_color',
  },
  header: { marginBottom: 12 },
  warning: { height: 72 },
  onTime: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 72 },
  thumb: { width: 18, height: 18, marginRight: 8 },
  praise: { fontSize: '$font_size_sm', color: '$text_color_secondary' },
  notices: { marginTop: 12 },
});
