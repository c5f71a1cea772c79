import { useState } from 'react';

/** What a component may change by itself until it is given something else: then it begins with `start` again. */
export function useDraft<Draft>(start: Draft, given: unknown) {
  const [taken, setTaken] = useState(given);
  const [draft, setDraft] = useState(start);
  if (!Object.is(taken, given)) {
    setTaken(given);
    setDraft(start);
  }
  return [draft, setDraft] as const;
}
