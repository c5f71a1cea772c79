import { useMemo } from 'react';
import { colors } from '#/ui/common/theme/colors';
import { Chart, type PieItem } from '#/ui/sales/charts';

interface Props {
  /** In percent, as the service gives them. */
  shares: readonly PieItem[];
  width: number;
  height: number;
}

/** Beside the ring, else the labels would lie on it. */
const LABEL_WIDTH = 60;
const SIDE = 20;

/** The shares of a whole as a ring, with their names and percentages. */
export function ShareRing({ shares, width, height }: Props) {
  const option = useMemo(
    () => ({
      series: [
        {
          type: 'pie',
          radius: ['60%', '100%'],
          color: colors.blue,
          gap: 2,
          data: shares,
          label: [
            ({ value }: PieItem) => `${Number(value ?? 0).toFixed(2)}%`,
            ({ name = '' }: PieItem) => name,
          ],
        } as const,
      ],
    }),
    [shares],
  );
  const diameter = width - 2 * (SIDE + LABEL_WIDTH);
  const above = Math.max(40, (height - diameter) / 2);
  return <Chart option={option} width={width} height={height} padding={[above, SIDE, above, SIDE]} />;
}
