import type { StyleProp } from 'react-native';
import { Progress } from '#/ui/common/Progress';
import { CStyleSheet, Text, TouchableWithoutFeedback, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import type { TextStyle, Token, ViewStyle } from '#/ui/common/theme/resolve';
import type { StoreCategories, StoreCategory } from './records';

/** The colours of a cell. */
interface CategoryColors {
  name: Token;
  actual: Token;
  target: Token;
  reward: Token;
  bar: Token;
  /** Laid over the caller's own style of figures and reward. */
  over?: TextStyle;
}

type ColorsOf = (category: StoreCategory, hasReward: boolean) => CategoryColors;

const timedOutOrCancelled = [40, 50];
const ended: CategoryColors = {
  name: '$supplementary_colorTwo',
  actual: '$supplementary_colorTwo',
  target: '$supplementary_colorTwo',
  reward: '$supplementary_colorTwo',
  bar: '$supplementary_colorTwo',
};
const running: CategoryColors = {
  name: '$text_color',
  actual: '$text_color',
  target: '$text_color_sub',
  reward: '$text_color',
  bar: '$primary_color',
};
const unrewarded: CategoryColors = {
  ...running,
  over: { fontSize: '$font_size_hint', fontWeight: 'bold', color: '$text_color' },
};

const colorsByStatus: ColorsOf = ({ assess_status }, hasReward) => {
  if (timedOutOrCancelled.includes(Number(assess_status))) return ended;
  return hasReward ? running : unrewarded;
};

/** In the sales apps only the reward counts. */
export const colorsByReward: ColorsOf = (_, hasReward) => {
  const color = hasReward ? '$primary_color' : '$error_color';
  return { ...running, actual: color, target: '$text_color', reward: color };
};

export interface CategoryProps {
  data?: StoreCategories;
  onCategoryPress?: (category: StoreCategory, index: number, dataType: string) => void;
  colorsOf?: ColorsOf;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof CategoryStyles>;
}

/** A merchant's categories of goods with their targets, two in a row. */
export function Category({ data = {}, onCategoryPress, colorsOf = colorsByStatus, ...props }: CategoryProps) {
  const styles = useStyles(CategoryStyles, props.styles);
  const { list = [], data_type = '', reward_desc, has_reward } = data;
  if (list.length === 0) return null;
  return (
    <View style={[styles.container, props.style]}>
      {list.map((category, index) => {
        const { quota_name, quota_unit = '', assess_target, assess_actual } = category;
        const shades = colorsOf(category, Number(has_reward) === 1);
        return (
          <TouchableWithoutFeedback
            // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat
            key={index}
            onPress={() => onCategoryPress?.(category, index, data_type)}
          >
            <View
              style={[
                styles.progressBox,
                list.length === 1 && own.alone,
                index % 2 === 1 && own.right,
                index > 1 && own.below,
              ]}
            >
              <View style={styles.titleBox}>
                <Text style={[{ color: shades.name }, styles.title]} numberOfLines={1}>
                  {quota_name}
                </Text>
                <Text style={[{ color: shades.actual }, styles.current, shades.over]} numberOfLines={1}>
                  {quota_unit}
                  {assess_actual}
                  <Text style={{ color: shades.target }}>{`/${quota_unit}${assess_target ?? ''}`}</Text>
                </Text>
                <Text style={[own.reward, { color: shades.reward }, shades.over]}>{reward_desc}</Text>
              </View>
              <Progress
                total={Number(assess_target) || 1}
                data={{
                  value: Number(assess_actual) || 0,
                  style: [own.bar, { backgroundColor: shades.bar }],
                }}
                itemWrapper={own.stub}
                style={styles.progress}
              />
            </View>
          </TouchableWithoutFeedback>
        );
      })}
    </View>
  );
}

export const CategoryStyles = CStyleSheet.create({
  container: { flexDirection: 'row', flexWrap: 'wrap', marginTop: 14 },
  progressBox: { width: '50%', paddingHorizontal: 12, justifyContent: 'space-between' },
  // The reward goes to a line of its own before the name is cut off.
  titleBox: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: '$font_size_hint', fontWeight: 'bold' },
  current: { marginLeft: 4, fontSize: '$font_size_hint', fontWeight: 'bold' },
  progress: {
    height: 8,
    marginTop: 6,
    overflow: 'hidden',
    borderRadius: '$borderRadius_m',
    backgroundColor: '$crm_content_bg_color',
  },
});

const own = CStyleSheet.create({
  alone: { width: '100%' },
  right: { paddingLeft: 16 },
  below: { marginTop: 10 },
  reward: { marginLeft: 'auto', paddingLeft: 4, fontSize: '$font_size_hint' },
  bar: { height: 8, borderRadius: '$borderRadius_m' },
  // No bar is ever quite empty.
  stub: { minWidth: 8 },
});
