import { useEffect, useRef } from 'react';
import { on } from '#/platform/events';
import { isEmpty } from '#/platform/functions';
import { nativeBridge } from '#/shell/sales/nativeBridge';

/** The field that was spoken to last. Others that wait hear nothing any more: the phone listens to one at a time. */
let spokenTo: object | undefined;

/** Gives a function that lets the user speak; what was understood goes to `onText`, unless it is nothing. */
export function useSpeechInput(onText: (text: string) => void) {
  const latest = useRef(onText);
  latest.current = onText;
  useEffect(
    () =>
      on('SpeechRecognitionEnd', ({ param }) => {
        if (spokenTo !== latest) return;
        spokenTo = undefined;
        if (!isEmpty(param?.recognizedStr)) latest.current(param.recognizedStr);
      }),
    [],
  );
  return () => {
    spokenTo = latest;
    nativeBridge.callSpeechRecognize();
  };
}
