import { useState } from 'react';

/** A copy that its holder may change. It is taken again when the original changes, not merely when it is made anew. */
export function useCopy<Value>(original: Value) {
  const text = JSON.stringify(original);
  const [taken, setTaken] = useState(text);
  const [copy, setCopy] = useState(original);
  if (taken !== text) {
    setTaken(text);
    setCopy(original);
  }
  return [copy, setCopy] as const;
}
