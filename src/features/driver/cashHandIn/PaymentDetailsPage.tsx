import type { PageParams } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { FoldingTable } from '#/shell/driver/widgets/FoldingTable';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { operations, type PaymentDetail } from './operations';

const { getDriverReceiveDetail } = callsOf(operations);

const linesOf = ({ table = [] }: PaymentDetail) =>
  table.map(({ row = [] }, line) =>
    row.map(({ name, value, percentage }) => ({
      text: line === 0 ? name : value,
      share: Number(percentage) || undefined,
    })),
  );

interface Row {
  header: PaymentDetail['header'];
  lines: ReturnType<typeof linesOf>;
}

/** What one hand-in consists of. */
export default class PaymentDetailsPage extends PageBase<PageParams> {
  private readonly list = new PagedList<Row>({
    end: 'first answer',
    load: async () => {
      const answer = await getDriverReceiveDetail(this.params);
      return answer?.tableList?.map(detail => ({ header: detail.header, lines: linesOf(detail) }));
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <DriverPage title="交款明细">
        <DriverList
          list={this.list}
          renderItem={({ item: { header, lines } }) => (
            <View style={styles.panel}>
              <View style={styles.header}>
                <Text style={styles.name}>{header?.titleName}</Text>
                <Text style={styles.value}>{header?.titleValue}</Text>
              </View>
              <FoldingTable lines={lines} toEdges />
            </View>
          )}
        />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  panel: { backgroundColor: '$container_bg_color' },
  header: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
  },
  name: { flexShrink: 1, fontSize: 14, color: '$text_color' },
  value: { fontSize: 18, color: '$text_color' },
});
