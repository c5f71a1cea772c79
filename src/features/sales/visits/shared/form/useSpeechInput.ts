import { useEffect, useRef } from 'react';
import { on } from '#/platform/events';
import { isEmpty } from '#/platform/functions';
import { nativeBridge } from '#/shell/sales/nativeBridge';

/** Gives a function that lets the user speak; what was understood goes to `onText`, unless it is nothing. */
export function useSpeechInput(onText: (text: string) => void) {
  const latest = useRef(onText);
  latest.current = onText;
  const isListening = useRef(false);
  useEffect(
    () =>
      on('SpeechRecognitionEnd', ({ param }) => {
        if (!isListening.current) return;
        isListening.current = false;
        if (!isEmpty(param?.recognizedStr)) latest.current(param.recognizedStr);
      }),
    [],
  );
  return () => {
    isListening.current = true;
    nativeBridge.callSpeechRecognize();
  };
}
