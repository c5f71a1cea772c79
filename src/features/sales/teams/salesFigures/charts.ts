import { colors } from '#/ui/common/theme/colors';
import { trendChart } from '../../blocks/trends/trendChart';
import type { AmountPoint, CompanyPoint } from './operations';

export const amountTrend = (points: readonly AmountPoint[] = [], isSmall = false) =>
  trendChart(
    points.map(({ display_date }) => display_date),
    [
      {
        name: '销售额',
        values: points.map(({ amount }) => amount ?? 0),
        color: colors.vermilion,
        axis: '金额',
        unit: '元',
      },
    ],
    isSmall,
  );

/** Whose merchants are counted, with the title of their own page. */
export const companyKinds = {
  all: { name: '全部商户', field: 'amount', title: '全部商户数趋势分布' },
  normal: { name: '普通商户', field: 'normal_amount', title: '普通商户数趋势分布' },
  vip: { name: '核心商户', field: 'vip_amount', title: '核心商户数趋势分布' },
} as const;
export type CompanyKind = keyof typeof companyKinds;

export function companyTrend(points: readonly CompanyPoint[] = [], kind: CompanyKind, isSmall = false) {
  const { name, field } = companyKinds[kind];
  return trendChart(
    points.map(({ display_date }) => display_date),
    [{ name, values: points.map(point => point[field] ?? 0), color: '#3172F6', axis: '商户数', unit: '个' }],
    isSmall,
  );
}
