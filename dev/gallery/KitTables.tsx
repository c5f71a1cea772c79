import { Text } from '#/ui/common/primitives';
import { SortableTable } from '#/ui/common/tables/SortableTable';
import { Table } from '#/ui/common/tables/Table';
import { Sample } from './Sample';

const days = ['7月1日', '7月2日', '7月3日', '7月4日', '7月5日'];
const figures = [
  ['司机', ...days],
  ['王建国', 12, 9, 15, 11, 8],
  ['李小梅', 7, 14, 10, 13],
  ['张伟', 16, 12, 9, 10, 14],
];

const deliveries = [
  [{ content: '商户' }, { content: '件数', sort_type: 'number' }, { content: '送达日期', sort_type: 'date' }],
  [{ content: '老街面馆' }, { content: 42 }, { content: '2024-07-03' }],
  [{ content: '海岸餐厅' }, { content: 9 }, { content: '2024-07-12' }],
  [{ content: '学府食堂' }, { content: '--' }, { content: '' }],
  [{ content: '河畔小馆' }, { content: 105 }, { content: '2024-06-28' }],
];

const wide = [
  ['商户', '订单', '件数', '金额', '退货', '欠款'].map((content, column) => ({
    content,
    sort_type: column ? 'number' : undefined,
  })),
  ...['老街面馆', '海岸餐厅', '河畔小馆'].map((content, row) => [
    { content },
    ...[3, 42, 1280.5, 0, 315].map((figure, column) => ({ content: figure * (((row + column) % 3) + 1) })),
  ]),
];

export default function KitTables() {
  return (
    <>
      <Sample name="Table: the first column stays">
        <Table
          data={figures}
          renderItem={({ item, x, y }) => (
            <Text style={{ color: '$text_color', fontWeight: x && y ? 'normal' : 'bold' }}>
              {item ?? '-'}
            </Text>
          )}
        />
      </Sample>
      <Sample name="Table: nothing stays, sorted, narrow cells">
        <Table
          data={figures}
          leftColumnNum={0}
          sort={(a, b) => Number(b[1]) - Number(a[1])}
          styles={{ itemBox: { minWidth: 70, height: 36 } }}
          renderItemBoxStyle={({ item }) => Number(item) > 13 && { backgroundColor: '$primary_color | 26' }}
          renderItem={({ item }) => <Text style={{ color: '$text_color' }}>{item}</Text>}
        />
      </Sample>
      <Sample name="SortableTable: three columns share the width">
        <SortableTable data={deliveries} />
      </Sample>
      <Sample name="SortableTable: six columns, the first one stays">
        <SortableTable data={wide} leftColumnNum={1} />
      </Sample>
    </>
  );
}
