/*
 * Draws a task bill by mapping its record onto the general server card. TaskHeader supplies the
 * name, the action icons and the labels, while figures, buttons and notices pass through to
 * ServerCard. The two kinds of press part here: header icons run their server action through
 * jumpTo, but card buttons go to the caller's onButtonPress.
 */
import { CStyleSheet, FastImage, Text, TouchableOpacity, View } from '#/common-components/primitives';
import type { StyleOverrides } from '#/common-components/theme';
import { imgUrl } from '../images';
import { jumpTo } from '../jumpTo';
import { Labels } from './Labels';
import { ServerCard, type ServerCardProps } from './ServerCard';
import type {
  LabelRecord,
  NoticeRecord,
  ServerActionFields,
  ServerButton,
  ServerButtonGrid,
  ServerQuota,
} from './serverRecords';

/** A small icon in the header: "print", "transfer" or "qrcode". */
interface TaskIcon extends ServerActionFields {
  /**
   * Serves as the React key, the accessibility label and part of the image name, so it should be
   * unique within one header.
   */
  type: string;
}

export interface TaskHeaderData {
  taskName: string;
  opInfo?: TaskIcon[];
  labels?: LabelRecord[];
}

/**
 * The name opInfo occurs at two levels: here it is the grid of buttons under the figures, in the
 * header it is the list of icons.
 */
export interface TaskCardData {
  header?: TaskHeaderData;
  quotas?: { data?: ServerQuota[] };
  opInfo?: ServerButtonGrid;
  warnInfo?: NoticeRecord[];
}

/**
 * Types that have an image: "print" loads common/icon_print. Another type still gets its 24-point
 * touch area and its action, but no picture.
 */
const icons = ['print', 'transfer', 'qrcode'];

export function TaskHeader({ data }: { data: TaskHeaderData }) {
  // Absent lists become empty ones, so a header with just a name draws a single row and no label
  // block.
  const { taskName, opInfo = [], labels = [] } = data;
  return (
    <>
      <View style={styles.row}>
        <Text style={styles.name} numberOfLines={1}>
          {taskName}
        </Text>
        {opInfo.map(({ type, actionType, actionContent }) => (
          <TouchableOpacity
            key={type}
            style={styles.icon}
            accessibilityLabel={type}
            onPress={() => jumpTo({ action_type: actionType, action_content: actionContent })}
          >
            {icons.includes(type) && (
              <FastImage style={styles.image} source={{ uri: imgUrl(`common/icon_${type}`) }} />
            )}
          </TouchableOpacity>
        ))}
      </View>
      {labels.length > 0 && <Labels style={styles.labels} labelsData={labels} />}
    </>
  );
}

export interface TaskCardProps {
  data: TaskCardData;
  onButtonPress: (button: ServerButton) => void;
  /**
   * Passed on untouched to ServerCard, which merges it with its own defaults.
   */
  styles?: StyleOverrides<NonNullable<ServerCardProps<ServerButton>['styles']>>;
}

/** One task bill of a list. */
export function TaskCard({ data, onButtonPress, styles: overrides }: TaskCardProps) {
  // A record without a header passes undefined on, and the card then starts with its figures.
  const { header, quotas, opInfo, warnInfo } = data;
  return (
    <ServerCard
      header={header && <TaskHeader data={header} />}
      quotas={quotas}
      buttons={opInfo}
      warnInfo={warnInfo}
      onButtonPress={onButtonPress}
      styles={overrides}
    />
  );
}

const styles = CStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, fontSize: '$font_size_md', fontWeight: '500', color: '$text_color' },
  icon: { width: 24, height: 24, marginLeft: 16 },
  image: { width: 24, height: 24 },
  labels: { marginTop: 8 },
});
