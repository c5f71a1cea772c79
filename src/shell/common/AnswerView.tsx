import { Observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { ActivityIndicator } from '#/ui/common/primitives';
import type { Answer } from './Answer';
import { LoadFailure } from './LoadFailure';
import { useAnswer, useDrawnAnswer } from './useAnswer';

interface Look<Value> {
  /** Of what stands here until the answer does. */
  height?: number;
  /** For a coloured ground. */
  light?: boolean;
  children: (value: Value) => ReactNode;
}

interface Given<Value, Choice> extends Look<Value> {
  answer: Answer<Value, Choice>;
}

interface Asked<Value, Choice> extends Look<Value> {
  load: (choice: Choice) => Promise<Value>;
  /** What the answer belongs to. It is asked for anew with another one. */
  choice?: Choice;
  /** Whether it holds as long as the page is open: a menu, or what a form begins with. */
  isLasting?: boolean;
}

function Drawn<Value, Choice>({ answer, height = 200, light, children }: Given<Value, Choice>) {
  useDrawnAnswer(answer);
  // What it reads of lists and of other answers also has it drawn anew.
  if (answer.isKnown) return <Observer>{() => children(answer.value as Value)}</Observer>;
  if (answer.hasFailed) return <LoadFailure height={height} light={light} onRetry={answer.refresh} />;
  return (
    answer.isLoading && <ActivityIndicator color={light ? 'white' : '$text_color_hint'} style={{ height }} />
  );
}

function Asked<Value, Choice>({ load, choice, isLasting, ...look }: Asked<Value, Choice>) {
  return <Drawn answer={useAnswer(load, choice, isLasting)} {...look} />;
}

/**
 * A part of a page that is filled from one answer. The page has asked for it, or leaves that to the part with `load`.
 * After a failure a press asks again.
 */
export function AnswerView<Value, Choice>(props: Given<Value, Choice> | Asked<Value, Choice>) {
  return 'load' in props ? <Asked {...props} /> : <Drawn {...props} />;
}
