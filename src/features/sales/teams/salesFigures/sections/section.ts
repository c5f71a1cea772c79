import { useEffect, useRef } from 'react';
import { useLatestAnswer } from '#/features/sales/blocks/useLatestAnswer';
import type { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { deviceWidth } from '#/ui/common/theme/palette';
import type { Subject } from '../FiguresPage';
import { pickDay } from '../pickDay';

export interface SectionProps {
  subject: Subject;
  report: (click: keyof typeof salesClickIds.ViewCompass) => void;
}

export const chartWidth = deviceWidth - 12;

/** The answer for a day that the user can change. Both change together, so that figures never stand under another day. */
export function useDayAnswer<Answer>(firstDay: string, load: (day: string) => Promise<Answer>) {
  const [shown, ask] = useLatestAnswer<{ day: string; answer: Answer }>();
  const show = (day: string) => ask(load(day).then(answer => ({ day, answer })));
  const showFirst = useRef(() => show(firstDay));
  useEffect(() => showFirst.current(), []);
  const day = shown?.day ?? firstDay;
  return { day, answer: shown?.answer, changeDay: () => pickDay(day, show) };
}
