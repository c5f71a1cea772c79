/*
 * Fills the grid with quota cells that share one show type and one press handler.
 */
import { Grid, type GridProps } from '../layout';
import { QuotaCell, type QuotaCellProps, type QuotaShowType } from './QuotaCell';

type QuotaItem = Pick<QuotaCellProps, 'quota' | 'style' | 'styles'>;

export interface DGridQuotasProps extends Omit<GridProps<QuotaItem>, 'renderItem'> {
  showType?: QuotaShowType;
  onQuotaPress?: QuotaCellProps['onQuotaPress'];
}

/** A grid of figures. */
export function DGridQuotas({ showType = 'horizontal', onQuotaPress, style, ...grid }: DGridQuotasProps) {
  // The gaps stand before the spread, so a caller can change them; the zero padding comes last and
  // wins over his `style`.
  return (
    <Grid
      horizontalSpace={5}
      verticalSpace={8}
      {...grid}
      style={[style, { paddingHorizontal: 0, paddingVertical: 0 }]}
      renderItem={item => <QuotaCell {...item} showType={showType} onQuotaPress={onQuotaPress} />}
    />
  );
}
