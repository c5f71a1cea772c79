import { remembered } from '#/platform/remembered';
import { FoldingTable } from '#/shell/driver/widgets/FoldingTable';
import type { ServerActionFields } from '#/shell/driver/widgets/serverRecords';
import { Profit } from '#/ui/common/cards/Profit';
import { CStyleSheet, View } from '#/ui/common/primitives';
import { FigureGrid } from './FigureGrid';
import type { DetailCard, DetailTable } from './records';

/** The first row names the columns, and is a row of figures too. A table that gets other lines folds again. */
const linesOf = remembered(({ table = [] }: DetailTable) => [
  ...table
    .slice(0, 1)
    .map(({ row = [] }) => row.map(({ name, unit }) => ({ text: unit ? `${name ?? ''}\n(${unit})` : name }))),
  ...table.map(({ row = [] }) => row.map(({ current }) => ({ text: current }))),
]);

interface Props {
  itemData: DetailCard;
  onPress: (action: ServerActionFields) => void;
}

/** What a part of a task bill brought in. */
export function DetailsItem({ itemData: { header = {}, quotas, tables = [] }, onPress }: Props) {
  const { titleName, titleValue, departTime, action_type } = header;
  return (
    <View style={styles.card}>
      <Profit
        data={{ title: titleName, value: titleValue, subtitles: departTime ? [departTime] : [] }}
        headerType={action_type?.toLowerCase() === 'page' ? 'right' : 'null'}
        style={styles.header}
        onPressHeader={() => onPress(header)}
      />
      <FigureGrid figures={quotas?.data} onPress={onPress} />
      {tables.map((table, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the tables of an answer never move
        <FoldingTable key={index} lines={linesOf(table)} />
      ))}
    </View>
  );
}

const styles = CStyleSheet.create({
  card: { marginHorizontal: 12, borderRadius: 8, backgroundColor: '$container_bg_color' },
  header: { padding: 12 },
});
