import type { Figure } from '#/platform/numbers';
import {
  type TargetCardData,
  TargetSwiperCard,
  type TargetSwiperCardProps,
} from '#/ui/sales/cards/TargetSwiperCard';
import type { CardJump } from './runJump';

/** How far a salesperson is from a target, as the service tells it. */
export interface TargetRecord extends CardJump {
  target_name?: string;
  quota_name?: string;
  target_value_format?: string;
  current_value_format?: string;
  /** Of 100. */
  complete_percent?: Figure;
  time_format?: string;
  tags?: string[];
  style?: { color?: string };
  unit_name?: string;
  status?: number | string;
}

function toTargetItem(target: TargetRecord, showMore: boolean): TargetCardData & TargetRecord {
  return {
    ...target,
    showMore,
    titleName: target.target_name ?? '',
    name: target.quota_name ?? '',
    total: target.target_value_format ?? '',
    current: target.current_value_format ?? '',
    process: Math.min(Number(target.complete_percent) / 100 || 0, 1),
    timeInfo: target.time_format ?? '',
    tagList: target.tags,
    color: target.style?.color || '#E36930',
    unitName: target.unit_name ?? '',
  };
}

interface Props extends Pick<TargetSwiperCardProps<TargetCardData>, 'style' | 'styles'> {
  /** The card that the targets came on. */
  card?: { data?: readonly TargetRecord[]; jump_content?: string };
  /** On a light ground; else the dots are white. */
  isOnLight?: boolean;
  /** "查看详情" of a target was pressed. */
  onPress: (target: TargetRecord) => void;
}

/** A salesperson's targets, one after the other. */
export const TargetCards = ({
  card: { data = [], jump_content } = {},
  isOnLight,
  onPress,
  ...look
}: Props) => (
  <TargetSwiperCard
    {...look}
    {...(isOnLight && { dotColor: '$icon_color_sub', activeDotColor: '$primary_color' })}
    data={data.map(target => toTargetItem(target, Boolean(jump_content)))}
    onClick={onPress}
  />
);
