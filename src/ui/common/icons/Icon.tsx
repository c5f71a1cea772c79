import { colors } from '../theme/colors';
import { findDrawing } from './names';
import { type IconLook, TurnedDrawing } from './TurnedDrawing';

const sets = ['oneIcon', 'crmIcon', 'commonIcon'];

/** An icon under its older name, with the name of its set before it: "crmIcon|arrow_right". */
export function Icon({ name, color = colors.ink, ...look }: IconLook & { name: string }) {
  const [set, icon] = name.split('|');
  if (!icon) throw new Error('name 解析错误！');
  return sets.includes(set) ? <TurnedDrawing drawing={findDrawing(icon)} color={color} {...look} /> : null;
}
