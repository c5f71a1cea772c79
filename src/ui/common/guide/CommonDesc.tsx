/*
 * Places a card and a small triangle next to a given box, using absolute positions in screen
 * coordinates. The side with more room decides whether both go above or below, and the half of the
 * screen in which the box starts decides whether they are measured from the left or the right
 * edge. Nothing is remembered between renders: a new `positionInfo` moves everything.
 */
import { isEmpty } from '#/platform/functions';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '../layout/measures';
import { CStyleSheet, Text, TouchableOpacity, View } from '../primitives';

interface CommonDescProps {
  title?: string;
  desc?: string | readonly string[];
  btnName?: string;
  /** The lit box on the screen. */
  positionInfo: { pageX: number; pageY: number; width: number; height: number };
  onConfirmPress?: () => void;
}

/**
 * The triangle's height of 10 plus a gap of 8 to the box, so the card begins exactly where the
 * triangle ends.
 */
const SPACE = 18;

/** A card that points to the lit box from the side where there is more room. */
export function CommonDesc({
  title,
  desc = [],
  btnName = '知道了',
  positionInfo,
  onConfirmPress,
}: CommonDescProps) {
  if (isEmpty(desc) && isEmpty(title)) return null;
  const { pageX, pageY, width, height } = positionInfo;
  const end = pageY + height;
  // On a screen 800 high, a box from 500 to 600 has 500 above and 200 below, so the card goes
  // above and may be 482 high. Equal room puts it below.
  const isAbove = pageY > DEVICE_HEIGHT - end;
  const centre = pageX + width / 2;
  const isLeft = pageX < DEVICE_WIDTH / 2;
  // The distance from the edge that `across` measures from, so both halves of the screen share the
  // same arithmetic.
  const toCentre = isLeft ? centre : DEVICE_WIDTH - centre;
  const across = (distance: number) => (isLeft ? { left: distance } : { right: distance });
  // The card normally stands 39 from its edge, which centres it, as its width is the screen's less
  // 78. For a box close to the edge it moves outwards: a centre at 40 gives 20.5.
  return (
    <>
      <View
        style={[
          styles.pointer,
          across(toCentre),
          isAbove ? [styles.down, { top: pageY - SPACE }] : { top: end + 8 },
        ]}
      />
      <View
        pointerEvents="box-none"
        style={[
          styles.room,
          across(Math.min(39, toCentre - 19.5)),
          isAbove
            ? { top: 0, height: pageY - SPACE, justifyContent: 'flex-end' }
            : { top: end + SPACE, bottom: 0 },
        ]}
      >
        <View style={styles.card}>
          {!isEmpty(title) && <Text style={styles.title}>{title}</Text>}
          {!isEmpty(desc) && <Text style={styles.desc}>{[desc].flat().join(', ')}</Text>}
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={12}
            style={styles.button}
            onPress={onConfirmPress}
          >
            <Text style={styles.buttonText}>{btnName}</Text>
          </TouchableOpacity>
        </View>
      </View>
    </>
  );
}

/**
 * The triangle is a view without content whose bottom border alone has a colour. It points up, and
 * `down` turns it over for a card above the box.
 */
const styles = CStyleSheet.create({
  pointer: {
    position: 'absolute',
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderBottomWidth: 10,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: '$container_bg_color',
  },
  down: { transform: [{ rotate: '180deg' }] },
  room: { position: 'absolute', width: DEVICE_WIDTH - 78 },
  card: { flexShrink: 1, padding: 16, borderRadius: 8, backgroundColor: '$container_bg_color' },
  title: { fontSize: '$font_size', fontWeight: 'bold', color: '$text_color' },
  desc: { flexShrink: 1, marginTop: 4, fontSize: '$font_size', color: '$text_color_secondary' },
  button: { alignSelf: 'flex-end', marginTop: 12 },
  buttonText: { fontSize: 12, fontWeight: 'bold', color: '$primary_color' },
});
