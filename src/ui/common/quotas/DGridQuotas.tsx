import type { ComponentType } from 'react';
import { Grid, type GridProps } from '../layout/Grid';
import { ProgressQuota } from './ProgressQuota';
import { type QuotaCellProps, QuotaHorizontal, QuotaVertical1, QuotaVertical2 } from './QuotaCell';

/** In one line; the value above its name; the name above its value; over a bar. */
export type QuotaShowType = 'horizontal' | 'vertical_1' | 'vertical_2' | 'progress';
type QuotaCells = Partial<Record<QuotaShowType, ComponentType<QuotaCellProps>>>;

const kinds: QuotaCells = {
  horizontal: QuotaHorizontal,
  vertical_1: QuotaVertical1,
  vertical_2: QuotaVertical2,
  progress: ProgressQuota,
};

export type DGridQuotaItem = Pick<QuotaCellProps, 'quota' | 'style' | 'styles'>;

export interface DGridQuotasProps extends Omit<GridProps<DGridQuotaItem>, 'renderItem'> {
  showType?: QuotaShowType;
  onQuotaPress?: QuotaCellProps['onQuotaPress'];
  /** What draws each kind. Places stay empty for kinds that it lacks. */
  cells?: QuotaCells;
}

/** A grid of figures that a service sends with totals and units. */
export function DGridQuotas(props: DGridQuotasProps) {
  const { showType = 'horizontal', onQuotaPress, cells = kinds, style, ...grid } = props;
  const Cell = cells[showType];
  return (
    <Grid
      horizontalSpace={5}
      verticalSpace={8}
      {...grid}
      style={[style, { paddingHorizontal: 0, paddingVertical: 0 }]}
      renderItem={item => Cell && <Cell {...item} onQuotaPress={onQuotaPress} />}
    />
  );
}
