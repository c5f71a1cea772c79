import type { Figure } from '#/platform/numbers';
import { clamp } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';
import type { LevelStep, SalaryLevel } from './records';

/** The colour of the texts on the card of each level, from P1 on. */
const textColors = [colors.white, '#795538', '#71757E', '#7B6346', '#50747E'];

/** How the card of a level looks: its colour and the names of its static images. */
export function levelLook({ level = '', lastscore }: SalaryLevel) {
  const digit = level.charAt(1);
  const place = clamp(Number(digit) - 1 || 0, 0, textColors.length - 1);
  const isGrey = level.toLowerCase().includes('p1') && Number(lastscore) === 0;
  const end = isGrey ? '_y' : '';
  return {
    color: isGrey ? colors.darkGrey : textColors[place],
    back: `icon/icon_rankBack_p${digit}${end}`,
    tag: `icon/icon_rank_i_p${place + 1}${end}`,
    badge: `icon/icon_rank_${level.toLowerCase().replace('-', '_')}`,
  };
}

/**
 * How far a bar is filled whose steps stand in the middle of equally wide cells, and how many of them are reached.
 * Between two steps it grows with the points.
 */
export function levelProgress(steps: readonly LevelStep[], points: Figure | undefined, width: number) {
  const scores = steps.map(({ score }) => Number(score));
  const gained = Number(points);
  const next = scores.findIndex(score => score > gained);
  const reached = next < 0 ? scores.length : next;
  if (reached === 0) return { reached, filled: 0 };
  if (gained > scores[scores.length - 1]) return { reached, filled: width };
  const cell = width / scores.length;
  const from = scores[reached - 1];
  const part = next < 0 ? 0 : (gained - from) / (scores[next] - from);
  return { reached, filled: (reached - 0.5 + part) * cell };
}
