import {
  AttentionQuota as KitAttentionQuota,
  DGridQuotas as KitDGridQuotas,
  GridAttentionQuotas as KitGridAttentionQuotas,
  GridQuotas as KitGridQuotas,
  GridStoreQuotas as KitGridStoreQuotas,
  Quotas as KitQuotas,
  type QuotaCellProps,
  QuotaHorizontal,
} from '../common/quotas';
import { mergeStyles, withDefaults } from '../common/theme';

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
