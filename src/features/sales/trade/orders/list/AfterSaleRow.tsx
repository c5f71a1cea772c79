/*
 * Turns one after-sale row into a history card, with an entry for each request made. A row is
 * about goods or about a whole order, and that choice decides where the entries come from, whether
 * the goods are drawn and how an entry is labelled.
 */
import { imageURL, resizeImageUrl } from '#/platform/images';
import { Good } from '#/ui/common/cards/Good/Good';
import { CaseHistory } from '../../afterSales/shared/CaseHistory';
import {
  type AfterSaleEntry,
  type AfterSaleListRow,
  isWholeOrder,
} from '../../afterSales/shared/historyRecords';

interface Props {
  row: AfterSaleListRow;
  onPress: (entry: AfterSaleEntry, row: AfterSaleListRow) => void;
}

/** What the goods cost, and by which unit. */
export const unitPrice = ({ unit_ssu_price = '', format = '' }: AfterSaleListRow) =>
  `¥${unit_ssu_price}/${format}`;

/** What a merchant has asked for about one order or its goods. */
export function AfterSaleRow({ row, onPress }: Props) {
  // A row about a whole order has no single product to show, so the goods are left out.
  const ofGoods = !isWholeOrder(row);
  // The two kinds of row keep their entries in different fields. A row without them gives an empty
  // list and so no entries.
  const entries = (ofGoods ? row.oiListDeail : row.compensateInfos) ?? [];
  return (
    <CaseHistory
      time={row.c_t_str}
      goods={
        ofGoods && (
          <Good
            style={{ marginTop: -4, paddingBottom: 12, backgroundColor: 'transparent' }}
            data={{
              image: resizeImageUrl(imageURL(row.pic), 58, 58),
              title: row.name,
              desc: unitPrice(row),
            }}
          />
        )
      }
      pictures={row.pics}
      cases={entries.map(entry => ({
        text: `${entry.c_t_str ?? ''}${entry.user_role_str ?? ''}申请`,
        kind: ofGoods ? entry.business_type_str : '整单赔',
        status: ofGoods ? undefined : entry.status_text,
        // The row goes along with the entry, as the page that opens the case needs its order
        // number and unit price.
        onPress: () => onPress(entry, row),
      }))}
    />
  );
}
