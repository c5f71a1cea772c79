import { isEmpty } from '#/platform/functions';
import type { PageParams } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import type { ServerActionFields } from '#/shell/driver/widgets/serverRecords';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { CStyleSheet, Text, TouchableOpacity } from '#/ui/common/primitives';
import { Table } from '#/ui/common/tables/Table';
import { managerOperations } from './operations';
import { pageTitle } from './pageTitle';
import type { RealtimeAnswer, RealtimeTableCell } from './records';

const { getTaskRealtimeDetailMonitor } = callsOf(managerOperations);

/** So many columns share the width of the screen; more of them scroll beside the first one. */
const FITTING_COLUMNS = 4;

const textColors: Record<string, string> = {
  0: '$text_color',
  1: '$primary_color',
  2: '$warning_color',
  3: '#FA6400',
};

interface CellProps {
  cell: RealtimeTableCell;
  isHeading: boolean;
  isFirst: boolean;
  onPress: (action: ServerActionFields) => void;
}

function Cell({ cell, isHeading, isFirst, onPress }: CellProps) {
  const { name, subName, colorType } = cell;
  const color = isHeading ? '$text_color_secondary' : textColors[colorType || '0'];
  return (
    <TouchableOpacity
      disabled={isHeading}
      style={[styles.cell, isFirst && styles.centred]}
      onPress={() => onPress(cell)}
    >
      <Text style={[styles.name, isHeading && styles.heading, color && { color }]}>{name}</Text>
      {(isHeading || !isFirst) && !isEmpty(subName) && <Text style={styles.subName}>{subName}</Text>}
    </TouchableOpacity>
  );
}

function RealtimeTable({ data, onPress }: { data: RealtimeAnswer; onPress: CellProps['onPress'] }) {
  const { header = [], table = [] } = data;
  const hasHeading = header.length > 0;
  const rows = [...(hasHeading ? [header] : []), ...table.map(({ row = [] }) => row)];
  const columns = rows[0]?.length ?? 0;
  const fits = columns <= FITTING_COLUMNS;
  const isHeading = (y: number) => hasHeading && y === 0;
  return (
    <Table
      data={rows}
      leftColumnNum={fits ? 0 : 1}
      renderItemBoxStyle={({ y }) => [
        styles.box,
        { minWidth: fits ? DEVICE_WIDTH / columns : 100 },
        isHeading(y) && styles.headingBox,
      ]}
      renderItem={({ item, x, y }) =>
        item && <Cell cell={item} isHeading={isHeading(y)} isFirst={x === 0} onPress={onPress} />
      }
    />
  );
}

interface Params extends PageParams {
  title?: string;
}

/** How things stand right now, as a table that the service fills. */
export default class TaskRealtimePage extends PageBase<Params> {
  private readonly list = new PagedList<RealtimeAnswer>({
    end: 'first answer',
    load: async () => {
      const answer = await getTaskRealtimeDetailMonitor(this.params);
      return answer?.header?.length || answer?.table?.length ? [answer] : [];
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <DriverPage title={pageTitle(this.getParam('title'), '监控详情')}>
        <DriverList
          list={this.list}
          renderItem={({ item }) => <RealtimeTable data={item} onPress={this.serverJumpTo} />}
        />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  box: { height: 52, backgroundColor: '$container_bg_color' },
  headingBox: { backgroundColor: '$page_bg_color' },
  cell: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 4 },
  centred: { alignItems: 'center' },
  name: { fontSize: '$font_size_sm', color: '$text_color_secondary' },
  heading: { fontWeight: 'bold' },
  subName: { marginTop: 2, fontSize: '$font_size_hint', color: '$text_color_secondary' },
});
