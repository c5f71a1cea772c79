import type { StyleProp } from 'react-native';
import { DGridQuotas, type QuotaShowType } from '#/ui/common/quotas/DGridQuotas';
import type { TextStyle, ViewStyle } from '#/ui/common/theme/resolve';
import type { ServerQuota } from './serverRecords';

const MOST_COLUMNS = 3;

/** A few services already spell the fields as the kit does. */
const toQuota = ({ actionType, currentColor, totalColor, ...figure }: ServerQuota = {}) => ({
  action_type: actionType,
  current_color: currentColor,
  total_color: totalColor || '$text_color',
  ...figure,
});

export interface ServerFiguresProps {
  quotas?: { data?: ServerQuota[] };
  showType?: QuotaShowType;
  mostColumns?: number;
  cellStyle?: StyleProp<ViewStyle>;
  totalStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** The figures that a service sends for a card or a page. */
export function ServerFigures({
  quotas,
  showType = 'vertical_1',
  mostColumns = MOST_COLUMNS,
  cellStyle,
  totalStyle,
  style,
}: ServerFiguresProps) {
  const data = quotas?.data ?? [];
  if (data.length === 0) return null;
  return (
    <DGridQuotas
      data={data.map(quota => ({ quota: { ...toQuota(quota), total_style: totalStyle }, style: cellStyle }))}
      showType={showType}
      columns={Math.min(data.length, mostColumns)}
      style={style}
    />
  );
}
