/*
 * Draws a task as a card: a picture with the reward written on it, title and description beside
 * it, then optional notices, a row with timer and button, and an optional note. The card keeps no
 * state. What it shows comes from `item`, and a press on the button hands that same item to
 * `onPress`.
 */
import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { fontNamed } from '#/platform/ui/fontNamed';
import { Button } from '#/ui/common/Button';
import { CardImage } from '#/ui/common/cards/CardImage';
import { NoticeLine } from '#/ui/common/cards/NoticeLine';
import { CStyleSheet, FittingText, Text, View } from '#/ui/common/primitives';
import type { ViewStyle } from '#/ui/common/theme/resolve';

export interface TaskCardItem {
  title?: string;
  desc?: string;
  /**
   * Two when missing. The fallback is `??`, so a 0 is kept, which lifts the limit in React Native.
   */
  numOfLines?: number;
  /**
   * Stands before the value in a smaller font, within the same fitting text.
   */
  rewardUnit?: string;
  rewardValue?: string | number;
  rewardDesc?: string;
  /** Behind the reward. */
  imageUrl?: string;
  /**
   * Only the names go to the notice line; an empty list leaves the line out.
   */
  alertInfo?: readonly { name: string }[];
  actionTitle?: string;
  buttonType?: string;
  /**
   * A note at the right under the button, left out when empty.
   */
  storageDesc?: string;
}

interface TaskCardProps<Task extends TaskCardItem> {
  item: Task;
  /** Stands beside the button, such as the time that is left. */
  timer?: ReactNode;
  /** The button was pressed. */
  onPress?: (item: Task) => void;
  /**
   * One style for the outer box, not overrides by key as `styles` is in other cards. The component
   * renames it to `style`, because `styles` is the sheet of this module.
   */
  styles?: StyleProp<ViewStyle>;
}

/** A task with its reward. */
export function TaskCard<Task extends TaskCardItem>({
  item,
  timer,
  onPress,
  styles: style,
}: TaskCardProps<Task>) {
  // The view around `timer` is drawn even without one: `space-between` needs a first child to keep
  // the button at the right edge.
  return (
    <View style={[styles.card, style]}>
      <View style={styles.top}>
        <CardImage uri={item.imageUrl} style={styles.picture}>
          <FittingText style={styles.reward}>
            <Text style={styles.rewardUnit}>{item.rewardUnit}</Text>
            {item.rewardValue}
          </FittingText>
          <FittingText style={styles.rewardDesc}>{item.rewardDesc}</FittingText>
        </CardImage>
        <View style={styles.texts}>
          <Text style={styles.title}>{item.title}</Text>
          <Text style={styles.desc} numberOfLines={item.numOfLines ?? 2}>
            {item.desc}
          </Text>
        </View>
      </View>
      {!isEmpty(item.alertInfo) && (
        <NoticeLine data={item.alertInfo?.map(({ name }) => name)} height={14} style={{ marginTop: 5 }} />
      )}
      <View style={styles.buttonRow}>
        <View>{timer}</View>
        <Button
          type={item.buttonType}
          style={styles.button}
          textStyle={{ fontSize: '$font_size_hint' }}
          onPress={() => onPress?.(item)}
        >
          {item.actionTitle}
        </Button>
      </View>
      {!isEmpty(item.storageDesc) && <Text style={styles.note}>{item.storageDesc}</Text>}
    </View>
  );
}

/**
 * The picture is 56 high with a padding of 4 above and below, which leaves 48 for the reward at
 * the top and its description at the bottom. The texts are at least 62 high but are pulled up by
 * 3, so they take 59 of the row and set its height rather than the picture.
 */
const styles = CStyleSheet.create({
  card: { padding: 12, borderRadius: 8, backgroundColor: '$container_bg_color' },
  top: { flexDirection: 'row' },
  picture: {
    width: 52,
    height: 56,
    paddingVertical: 4,
    borderRadius: 2,
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  reward: { fontFamily: fontNamed('DINAlternate-Bold'), fontSize: 20, color: '#D64D34' },
  rewardUnit: { fontSize: '$font_size' },
  rewardDesc: {
    fontFamily: fontNamed('AlibabaPuHuiTiH'),
    fontSize: '$font_size_tag',
    fontWeight: 'bold',
    color: '#F8E0C0',
  },
  texts: { flex: 1, minHeight: 62, marginTop: -3, marginLeft: 16 },
  title: { fontSize: '$font_size_md', lineHeight: 22, fontWeight: 'bold', color: '$text_color' },
  desc: { marginTop: 6, fontSize: '$font_size_hint', lineHeight: 17, color: '$text_color_secondary' },
  buttonRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 9 },
  button: { width: 72, height: 28 },
  note: { marginTop: 9, textAlign: 'right', fontSize: '$font_size_hint', color: '$text_color_sub' },
});
