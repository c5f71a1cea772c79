import type { ReactNode } from 'react';
import { DateSectionHeader } from '#/features/sales/blocks/DateSectionHeader';
import { AnswerView } from '#/shell/common/AnswerView';
import { useAnswer } from '#/shell/common/useAnswer';
import { dayLabel } from '../days';
import { pickDay } from '../pickDay';

interface Props<Answer> {
  title: string;
  firstDay: string;
  load: (day: string) => Promise<Answer>;
  /** The user is about to choose another day. */
  onChoose: () => void;
  children: (answer: Answer, day: string) => ReactNode;
}

/** Figures of a day that the user can change, also when it has none. Both change together. */
export function DaySection<Answer>({ title, firstDay, load, onChoose, children }: Props<Answer>) {
  const answer = useAnswer(load, firstDay);
  const { choice: day = firstDay } = answer;
  const choose = async () => {
    onChoose();
    const chosen = await pickDay(day);
    if (chosen) answer.change(chosen);
  };
  return (
    <>
      <DateSectionHeader border title={title} date={dayLabel(day)} onPress={choose} />
      <AnswerView answer={answer}>{figures => children(figures, day)}</AnswerView>
    </>
  );
}
