/*
 * Stacks the parts of a delivery overview: a header row, a notice of short goods, a progress bar,
 * figures for each state and tips about tasks. One data object feeds them all, and the card only
 * hands its fields and callbacks to the matching part, keeping no state. A picture can lie behind
 * the parts; it is rendered first so that they are drawn over it.
 */
import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import type { TaskTypeItem } from '#/ui/common/cards/TaskCard/CommonTask';
import { TaskTips } from '#/ui/common/cards/TaskCard/TaskTips';
import { CellRow } from '../../display/CellRow';
import { Progress, type ProgressProps, type ProgressSegment } from '../../Progress';
import { CStyleSheet, FastImage, View } from '../../primitives';
import type { StyleOverrides } from '../../theme/mergeStyles';
import { useStyles } from '../../theme/Provider';
import type { ViewStyle } from '../../theme/resolve';
import { type DeliverLack, DeliverLackItem } from './DeliverLackItem';
import { type DeliverStatus, DeliverStatusCard } from './DeliverStatusCard';

/**
 * The picture is positioned absolutely, so it takes no room and the layout is the same without it.
 * The header row gets a transparent background, as an opaque one would hide whatever part of the
 * picture it overlaps.
 */
const defaults = CStyleSheet.create({
  warp: {
    paddingBottom: 16,
    borderRadius: '$borderRadius_xl',
    backgroundColor: '$container_bg_color',
  },
  image: {
    position: 'absolute',
    top: 40,
    right: 0,
    width: 320,
    height: 110.3,
    borderRadius: '$borderRadius_xl',
  },
  // Marks that are drawn above the segments need room.
  progress: { height: 75, paddingTop: 45, marginHorizontal: 16, marginBottom: 16 },
  statuses: { marginHorizontal: 16 },
});

export interface DeliverCardData {
  title?: ReactNode;
  /** An element, the address of a picture or the name of an icon, beside the title. */
  outOfStock?: ReactNode;
  iconAlign?: 'left' | 'right';
  /**
   * Separate from `onPress`; both go to the header row.
   */
  onIconPress?: () => void;
  /** Of the header row. */
  onPress?: () => void;
  /** Of the picture behind the figures. */
  uri?: string;
  /**
   * Without it the notice is left out, together with its margin.
   */
  lackInfo?: DeliverLack;
  onLackPress?: () => void;
  progress?: readonly ProgressSegment[];
  renderTag?: ProgressProps['renderTag'];
  /**
   * A missing or empty list leaves out the row of figures.
   */
  list?: readonly DeliverStatus[];
  taskInfo?: readonly TaskTypeItem[];
  onTaskPress?: (task: TaskTypeItem) => void;
  onTaskMorePress?: () => void;
  /** How many kinds of tasks show at once. */
  showMoreCount?: number;
}

/**
 * `showline` is handed on as the `showLine` of CellRow; the other names stay the same.
 */
export interface DeliverHeaderConf {
  showline?: boolean;
  arrow?: boolean;
  arrowText?: string;
}

interface DeliverCardProps {
  data?: DeliverCardData | null;
  /** Replaces the whole default: what it leaves out is off. */
  headerConf?: DeliverHeaderConf;
  style?: StyleProp<ViewStyle>;
  /**
   * Covers the card's own frame, picture, progress bar and row of figures. The insides of the
   * notice and of the figures have styles of their own, which aren't reachable from here.
   */
  styles?: StyleOverrides<typeof defaults>;
}

/**
 * Used only when `headerConf` is undefined. A caller that passes `{ arrow: true }` gets neither
 * this text nor the line, because the two aren't merged.
 */
const fullHeader: DeliverHeaderConf = { showline: true, arrow: true, arrowText: '查看更多' };

/** How far a day's deliveries have come. */
export function DeliverCard({ data, headerConf = fullHeader, style, styles: overrides }: DeliverCardProps) {
  // Must run before the return for missing data, to keep the order of hooks the same in each
  // render.
  const styles = useStyles(defaults, overrides);
  if (!data) return null;
  // The defaults replace undefined only; a null title stays null and isn't turned into "今日配送".
  const { title = '今日配送', iconAlign = 'left', uri } = data;
  return (
    <View style={[styles.warp, style]}>
      {uri && <FastImage style={styles.image} resizeMode="contain" source={{ uri }} />}
      <CellRow
        title={title}
        icon={data.outOfStock}
        iconAlign={iconAlign}
        onIconPress={data.onIconPress}
        onPress={data.onPress}
        showLine={headerConf.showline}
        arrow={headerConf.arrow}
        arrowText={headerConf.arrowText}
        style={{ backgroundColor: 'transparent' }}
      />
      <DeliverLackItem data={data.lackInfo} onPress={data.onLackPress} />
      <Progress data={data.progress} renderTag={data.renderTag} style={styles.progress} />
      <DeliverStatusCard data={data.list} style={styles.statuses} />
      <TaskTips
        data={data.taskInfo}
        onPress={data.onTaskPress}
        onMorePress={data.onTaskMorePress}
        showCount={data.showMoreCount}
      />
    </View>
  );
}

export { type DeliverLack, DeliverLackItem, type DeliverLackItemProps } from './DeliverLackItem';
export {
  type DeliverStatus,
  DeliverStatusCard,
  type DeliverStatusCardProps,
  DeliverStatusItem,
  type DeliverStatusItemProps,
} from './DeliverStatusCard';
