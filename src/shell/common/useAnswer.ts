import { useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import { Answer } from './Answer';
import { useFresh } from './keepFresh';

/** Draws the component anew when the answer changes, and keeps it fresh while it shows. */
export function useDrawnAnswer<Value, Choice>(answer: Answer<Value, Choice>) {
  useSyncExternalStore(answer.subscribe, answer.snapshot);
  useFresh(answer);
}

/** What a service answers to a component, asked anew for each other choice. */
export function useAnswer<Value, Choice = undefined>(
  load: (choice: Choice) => Promise<Value> | undefined,
  choice?: Choice,
  isLasting?: boolean,
) {
  const question = useRef(load);
  question.current = load;
  const [answer] = useState(() => new Answer((asked: Choice) => question.current(asked), isLasting));
  // Before the component shows, so that the old answer never stands under the new choice, yet after its page has begun:
  // that may have to say first in whose name it asks.
  // biome-ignore lint/correctness/useExhaustiveDependencies: an equal choice asks nothing new
  useLayoutEffect(
    () => queueMicrotask(() => answer.show(choice as Choice)),
    [answer, JSON.stringify(choice)],
  );
  useDrawnAnswer(answer);
  return answer;
}
