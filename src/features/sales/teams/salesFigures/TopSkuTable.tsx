import { Table, type TableColumn } from '#/ui/sales/Table';
import { formatAmountText } from '../../blocks/trends/RatioCardList';
import type { SoldGood } from './operations';

const RANKED = 3;

/** The goods that sell best, in their order. */
export function TopSkuTable({ goods, width }: { goods: readonly SoldGood[]; width: number }) {
  const columns: TableColumn<SoldGood>[] = [
    { title: '商品', dataIndex: 'name', width: width * 0.65, rank: RANKED },
    { title: '销售额(元)', dataIndex: 'amount', width: width * 0.35 },
  ];
  return (
    <Table
      rowKey="name"
      columns={columns}
      dataSource={goods.map(({ name, amount }) => ({ name, amount: formatAmountText(amount) }))}
    />
  );
}
