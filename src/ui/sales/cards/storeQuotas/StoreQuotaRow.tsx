import { Fragment } from 'react';
import { isEmpty } from '#/platform/functions';
import { handleFloat } from '#/platform/numbers';
import { CStyleSheet, View } from '#/ui/common/primitives';
import { salesServices } from '#/ui/sales/services';
import { CellDivider, SingleTab } from './SingleTab';

type Figure = number | string | null;

/** What the row reads of a merchant. */
export interface StoreFigures {
  company_id?: number | string;
  /** The figures that the service chose. They take the place of the fixed ones. */
  tag_content?: readonly {
    /** "frequency" opens the merchant's order calendar, any other one shows the detail. */
    key?: string;
    val?: number | string;
    desc?: string;
    detail?: string;
  }[];
  today_order_money?: Figure;
  normal_cycle_order_avg?: Figure;
  month_frequency?: Figure;
  last_order_days?: Figure;
}

/** An amount of money with its decimals; "0" for none. */
export const moneyText = (amount?: Figure) => (Number(amount) ? handleFloat(amount, 2, true) : '0');
const countText = (count?: Figure) => count || '0';

const STORE_QUOTA_FIELDS = {
  order: { field: 'today_order_money', title: '下单额', write: moneyText },
  single: { field: 'normal_cycle_order_avg', title: '客单价', write: moneyText },
  cycle: { field: 'month_frequency', title: '频次', write: countText },
  last: { field: 'last_order_days', title: '未下单', write: countText },
} as const;

export type StoreQuotaKey = keyof typeof STORE_QUOTA_FIELDS;

interface StoreQuotaRowProps {
  info: StoreFigures;
  cards?: readonly StoreQuotaKey[];
  /** The list shows boxes to select its rows. */
  isSelect?: boolean;
}

/** What a merchant orders, in figures. */
export function StoreQuotaRow({ info, cards = [], isSelect = false }: StoreQuotaRowProps) {
  const { tag_content: chosen = [], company_id } = info;
  const press = ({ key, detail = '' }: (typeof chosen)[number]) => {
    if (key === 'frequency') salesServices().goPage('ViewOrderCalender', { companyId: company_id });
    else salesServices().showToast(detail);
  };
  const cells =
    chosen.length > 0
      ? chosen.map(quota => ({
          text: quota.val,
          title: quota.desc,
          isSelect,
          onPress: isEmpty(quota.key) ? undefined : () => press(quota),
        }))
      : [...new Set(cards)].map(card => {
          const { field, title, write } = STORE_QUOTA_FIELDS[card];
          return { text: write(info[field]), title };
        });
  return (
    <View style={styles.row}>
      {cells.map((cell, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two figures may have the same name
        <Fragment key={index}>
          <SingleTab {...cell} />
          {index < cells.length - 1 && index % 4 < 3 && <CellDivider />}
        </Fragment>
      ))}
    </View>
  );
}

const styles = CStyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: 16 } });
