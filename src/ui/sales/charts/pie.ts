import { clamp } from '#/platform/numbers';
import { numberOf, type Plot } from './layout';
import type { PieItem, PieOption } from './option';

type Matrix = [number, number, number, number, number, number];

interface Point {
  x: number;
  y: number;
}

interface Sector {
  item: PieItem;
  /** Of the filled path, which an item without a share lacks. */
  path?: string;
  opacity: number;
  isRight: boolean;
  /** From the pie to the label at the plot's edge. */
  leader: [Point, Point, Point];
}

/** Of the labels, and the space below each of their two lines. */
export const LABEL_SIZE = 14;
const LABEL_GAP = 5;
const LABEL_HEIGHT = 2 * (LABEL_SIZE + LABEL_GAP);
/** Of a percentage such as "50.91%". */
const LABEL_WIDTH = 52;

const written = ({ x, y }: Point) => `${x},${y}`;

/** A pie's items, the largest first, and how the drawing is scaled so that all labels have room. */
export function layOutPie(pie: PieOption, { x1, x2, y1, y2 }: Plot) {
  const [width, height] = [x2 - x1, y2 - y1];
  const centre = { x: x1 + width / 2, y: y1 + height / 2 };
  // On small phones the labels would lie on the pie.
  const room = pie.label ? Math.max(width - 2 * LABEL_WIDTH, width / 2) : width;
  const [inner, outer] = pie.radius.map(
    percent => (Math.min(room, height) / 2) * (Number.parseInt(percent, 10) / 100),
  );
  const pointAt = (angle: number, radius: number): Point => {
    const radians = (angle * Math.PI) / 180;
    return { x: centre.x + radius * Math.sin(radians), y: centre.y - radius * Math.cos(radians) };
  };
  /** In two halves, since an arc that ends where it began isn't drawn. */
  const arc = (from: number, to: number, radius: number) =>
    [(from + to) / 2, to]
      .map(angle => `A${radius},${radius} 0 0 ${to > from ? 1 : 0} ${written(pointAt(angle, radius))}`)
      .join('');

  const items = [...pie.data].sort((a, b) => numberOf(b.value) - numberOf(a.value));
  const total = items.reduce((sum, { value }) => sum + numberOf(value), 0);
  const degrees = (value: number) => (total > 0 ? (value / total) * 360 : 0);
  let before = 0;
  const sectors = items.map((item, index): Sector => {
    const [near, far] = [degrees(before), degrees(before + numberOf(item.value))];
    before += numberOf(item.value);
    const start = (pie.startAngle ?? 0) + (pie.antiClock ? 360 - far : near);
    const end = start + far - near - pie.gap;
    const middle = (start + end) / 2;
    const [p0, p1] = [pointAt(middle, outer + 10), pointAt(middle, outer + 20)];
    const isRight = p0.x > centre.x;
    return {
      item,
      path:
        end > start
          ? `M${written(pointAt(start, inner))}L${written(pointAt(start, outer))}${arc(start, end, outer)}` +
            `L${written(pointAt(end, inner))}${arc(end, start, inner)}Z`
          : undefined,
      opacity: item.color ? 1 : 1 - (0.8 / items.length) * index,
      isRight,
      leader: [p0, p1, { x: isRight ? x2 : x1, y: p1.y }],
    };
  });

  const band = { top: y1, bottom: y2 };
  sectors.forEach(({ isRight, leader }, index) => {
    const last = sectors[index - 1];
    if (last?.isRight !== isRight) return;
    // Clockwise the labels go down at the right and up at the left.
    const way = isRight === !pie.antiClock ? 1 : -1;
    const [p0, p1, p2] = leader;
    const y = last.leader[2].y + way * LABEL_HEIGHT;
    if ((y - p2.y) * way <= 0) return;
    const slope = (p1.x - p0.x) / (p1.y - p0.y || Number.EPSILON);
    const x = p0.x + slope * (y - p0.y);
    leader[1] = { x: clamp(x, Math.min(p0.x, p2.x), Math.max(p0.x, p2.x)), y };
    leader[2] = { x: p2.x, y };
    band.top = Math.min(band.top, y);
    band.bottom = Math.max(band.bottom, y);
  });

  const scale = height / (band.bottom - band.top + LABEL_HEIGHT);
  // Without labels it stands a little higher, which the paddings of the pages' rings make up for.
  const down = pie.label
    ? y1 - scale * (band.top - LABEL_HEIGHT / 2)
    : 2 * centre.y * (1 - scale) - LABEL_HEIGHT / 2;
  return {
    sectors,
    total,
    /** Makes room for half a label above and below. */
    transform: [scale, 0, 0, scale, centre.x * (1 - scale), down] as Matrix,
  };
}
