import {
  AttentionQuota as KitAttentionQuota,
  GridAttentionQuotas as KitGridAttentionQuotas,
} from '../common/quotas/AttentionQuotas';
import { DGridQuotas as KitDGridQuotas } from '../common/quotas/DGridQuotas';
import { type QuotaCellProps, QuotaHorizontal } from '../common/quotas/QuotaCell';
import { GridQuotas as KitGridQuotas, Quotas as KitQuotas } from '../common/quotas/Quotas';
import { GridStoreQuotas as KitGridStoreQuotas } from '../common/quotas/StoreQuotas';
import { mergeStyles } from '../common/theme/mergeStyles';
import { withDefaults } from '../common/theme/withDefaults';

/** The figures of the sales apps keep their own colours, whatever a service sends. */
export const Quotas = withDefaults(KitQuotas, { plain: true });
export const GridQuotas = withDefaults(KitGridQuotas, { plain: true });
export const AttentionQuota = withDefaults(KitAttentionQuota, { keepValueRow: true });
export const GridAttentionQuotas = withDefaults(KitGridAttentionQuotas, { keepValueRow: true });
export const GridStoreQuotas = withDefaults(KitGridStoreQuotas, { styles: { labelText: { flex: 1 } } });

const small = { fontSize: '$font_size_hint' } as const;
const salesStyles = {
  quotaName: small,
  quotaCurrent: { ...small, color: '$primary_color' },
  quotaTotal: small,
  quotaUnit: small,
} as const;

export function DQuotaHorizontal({ quota, onQuotaPress, styles, ...rest }: QuotaCellProps) {
  const { name, current, total, unit, action_type } = quota;
  return (
    <QuotaHorizontal
      {...rest}
      quota={{ name, current, total, unit, action_type }}
      styles={mergeStyles(salesStyles, styles)}
      onQuotaPress={() => onQuotaPress?.(quota)}
    />
  );
}

export const DGridQuotas = withDefaults(KitDGridQuotas, { cells: { horizontal: DQuotaHorizontal } });
