import { imgUrl } from '#/platform/images';
import { CStyleSheet, FastImage, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { jumpTo } from '../jumpTo';
import { Labels } from './Labels';
import { ServerCard, type ServerCardData, type ServerCardProps } from './ServerCard';
import type { LabelRecord, ServerActionFields } from './serverRecords';

/** A small icon in the header: "print", "transfer" or "qrcode". */
interface TaskIcon extends ServerActionFields {
  type: string;
}

export interface TaskHeaderData {
  taskName: string;
  opInfo?: TaskIcon[];
  labels?: LabelRecord[];
}

export interface TaskCardData extends ServerCardData {
  header?: TaskHeaderData;
}

const icons = ['print', 'transfer', 'qrcode'];

function TaskHeader({ data }: { data: TaskHeaderData }) {
  const { taskName, opInfo = [], labels = [] } = data;
  return (
    <>
      <View style={styles.row}>
        <Text style={styles.name} numberOfLines={1}>
          {taskName}
        </Text>
        {opInfo.map(icon => (
          <TouchableOpacity
            key={icon.type}
            style={styles.icon}
            hitSlop={8}
            accessibilityLabel={icon.type}
            onPress={() => jumpTo(icon)}
          >
            {icons.includes(icon.type) && (
              <FastImage style={styles.image} source={{ uri: imgUrl(`common/icon_${icon.type}`) }} />
            )}
          </TouchableOpacity>
        ))}
      </View>
      {labels.length > 0 && <Labels style={styles.labels} labelsData={labels} />}
    </>
  );
}

interface TaskCardProps extends Omit<ServerCardProps, 'header'> {
  data: TaskCardData;
}

/** One task bill of a list. */
export function TaskCard({ data, ...card }: TaskCardProps) {
  return <ServerCard {...card} data={data} header={data.header && <TaskHeader data={data.header} />} />;
}

const styles = CStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, fontSize: '$font_size_md', fontWeight: '500', color: '$text_color' },
  icon: { width: 24, height: 24, marginLeft: 16 },
  image: { width: 24, height: 24 },
  labels: { marginTop: 8 },
});
