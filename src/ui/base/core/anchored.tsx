/*
 * Computes where a box goes beside an anchor and draws the arrow that joins the two. `placeBeside`
 * turns a placement into absolute offsets, and `fittingPlacement` tries such offsets against the
 * window until one holds the box. `placeMenu` first limits the height of the box, then runs the
 * same search over the four corners. The placement that comes out also picks the style of the
 * `Arrow`.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { Frame } from '#/platform/ui/frameOf';

export type Placement =
  | 'top'
  | 'topLeft'
  | 'topRight'
  | 'bottom'
  | 'bottomLeft'
  | 'bottomRight'
  | 'left'
  | 'leftTop'
  | 'leftBottom'
  | 'right'
  | 'rightTop'
  | 'rightBottom';

/** Where a box of a known size lies beside its anchor, in the window's coordinates. */
export function placeBeside(
  placement: Placement,
  { x, y, w, h }: Frame,
  box: Pick<Frame, 'w' | 'h'>,
  { gap, windowWidth }: { gap: number; windowWidth: number },
): ViewStyle | undefined {
  const above = y - box.h - gap;
  const below = y + h + gap;
  const before = x - box.w - gap;
  const after = x + w + gap;
  const across = x + w / 2 - box.w / 2;
  const beside = y + h / 2 - box.h / 2;
  // A distance from the window's right edge, as `right` styles need it: in a window 400 wide, an
  // anchor at x 300 with width 60 gives 40. The right edges then line up without the box's width.
  const end = windowWidth - x - w;
  const last = y + h - box.h;
  const places: Record<Placement, ViewStyle> = {
    topLeft: { top: above, left: x },
    top: { top: above, left: across },
    topRight: { top: above, right: end },
    bottomLeft: { top: below, left: x },
    bottom: { top: below, left: across },
    bottomRight: { top: below, right: end },
    leftTop: { top: y, left: before },
    left: { top: beside, left: before },
    leftBottom: { top: last, left: before },
    rightTop: { top: y, left: after },
    right: { top: beside, left: after },
    rightBottom: { top: last, left: after },
  };
  // A placement that isn't in the table gives undefined instead of a style with only a position.
  return places[placement] && { position: 'absolute', ...places[placement] };
}

interface Surroundings {
  gap: number;
  /** Of the window. */
  width: number;
  height: number;
}

/** The place that is asked for, or where the box would reach over the window's edge, the nearest one that holds it. */
export function fittingPlacement(
  wanted: Placement,
  anchor: Frame,
  box: Pick<Frame, 'w' | 'h'>,
  { gap, width, height }: Surroundings,
  all = Object.keys(arrows) as Placement[],
) {
  const fits = (placement: Placement) => {
    const place = placeBeside(placement, anchor, box, { gap, windowWidth: width });
    const top = Number(place?.top);
    // Places set by `right` are turned into a left edge first. An unknown placement gives NaN
    // here, which fails every comparison below, so it never fits.
    const left = Number(place?.left ?? width - Number(place?.right) - box.w);
    return top >= 0 && left >= 0 && top + box.h <= height && left + box.w <= width;
  };
  // Cuts from the first capital on: `topLeft` becomes `top`, and `left` stays as it is.
  const side = wanted.replace(/[A-Z].*/, '');
  const onSide = all.filter(placement => placement.startsWith(side));
  // The order decides: the wanted place, then others on its side, then the rest. If none fits, the
  // wanted one is kept although it reaches over the edge.
  return [wanted, ...onSide, ...all].find(fits) ?? wanted;
}

type Corner = 'bottomRight' | 'bottomLeft' | 'topRight' | 'topLeft';
const corners: Corner[] = ['bottomRight', 'bottomLeft', 'topRight', 'topLeft'];

/** Keeps a menu within the window, above or below its anchor. One that is higher than `maxHeight` is to scroll. */
export function placeMenu(
  wanted: Corner,
  anchor: Frame,
  { w, h }: Pick<Frame, 'w' | 'h'>,
  around: Surroundings,
) {
  const { gap, width, height } = around;
  // The larger of the spaces above and below the anchor. With a window 800 high, an anchor at y
  // 500 with height 40 and a gap of 10, that is 500 - 10 = 490.
  const maxHeight = Math.max(anchor.y, height - anchor.y - anchor.h) - gap;
  // Without this limit a long menu would fit on neither side, and the search would fall back to
  // the wanted corner even where the other side has more room.
  const box = { w, h: Math.min(h, maxHeight) };
  const placement = fittingPlacement(wanted, anchor, box, around, corners);
  return { placement, maxHeight, style: placeBeside(placement, anchor, box, { gap, windowWidth: width }) };
}

const along = { translateX: -3.5 };
const down = { translateY: -3.5 };
/**
 * Named after the edge of the box that the arrow sits on, which is opposite to the placement: a
 * box above its anchor has the arrow on its bottom.
 */
const onBottom: ViewStyle = { bottom: -3, transform: [along, { rotate: '45deg' }] };
const onTop: ViewStyle = { top: -3.5, transform: [along, { rotate: '225deg' }] };
const onRight: ViewStyle = { right: -3, transform: [down, { rotate: '-45deg' }] };
const onLeft: ViewStyle = { left: -3, transform: [down, { rotate: '135deg' }] };

/**
 * The order of the keys matters too: `fittingPlacement` tries places in it when it is given no
 * list.
 */
const arrows: Record<Placement, ViewStyle> = {
  top: { ...onBottom, left: '50%' },
  topLeft: { ...onBottom, left: 12 },
  topRight: { ...onBottom, right: 12 },
  bottom: { ...onTop, left: '50%' },
  bottomLeft: { ...onTop, left: 12 },
  bottomRight: { ...onTop, right: 12 },
  left: { ...onRight, top: '50%' },
  leftTop: { ...onRight, top: 12 },
  leftBottom: { ...onRight, bottom: 12 },
  right: { ...onLeft, top: '50%' },
  rightTop: { ...onLeft, top: 12 },
  rightBottom: { ...onLeft, bottom: 12 },
};

/** Lies in a box that was placed beside its anchor, and points from the box's edge to the anchor. */
export function Arrow({ placement, color }: { placement: Placement; color: string }) {
  return (
    <View style={[styles.arrow, { backgroundColor: color }, arrows[placement]]}>
      <View style={[styles.inner, { backgroundColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  arrow: {
    position: 'absolute',
    width: 5,
    height: 5,
    elevation: 2,
    boxShadow: '0 0 4px rgba(0, 0, 0, 0.12)',
  },
  inner: {
    position: 'absolute',
    width: 8,
    height: 8,
    bottom: 1.5,
    left: -5,
    transform: [{ rotate: '-45deg' }],
  },
});
