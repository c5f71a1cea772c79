import { colors } from '#/ui/common/theme/colors';
import type { ChartViewOption } from '#/ui/sales/optionCharts';

/** The last one is for all who have no slice of their own. */
const palette = ['#ED8033', '#F9DC5D', '#4291F7', '#5BBDFA', '#6EDDB0', '#84CA67', '#B4E053', '#F9DC5D'];
const OWN_SLICES = 7;

interface Slice {
  name?: string;
  value: number;
}

/** Who has how much of the whole, as a ring. */
export function settlePieOption(entries: Slice[]): ChartViewOption {
  const others = entries.slice(OWN_SLICES);
  const slices = entries.slice(0, OWN_SLICES);
  if (others.length > 0)
    slices.push({ name: '其他', value: others.reduce((sum, { value }) => sum + value, 0) });
  return {
    color: palette,
    tooltip: { trigger: 'item', formatter: '{b}<br/>{c}({d}%)' },
    series: [
      {
        type: 'pie',
        radius: ['20%', '45%'],
        label: { formatter: '{b}', color: colors.white },
        data: slices,
      },
    ],
  };
}
