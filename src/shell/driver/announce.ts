import { nativeBridge } from './nativeBridge';

/** The service's answer to a scanned or typed code. */
export interface ScanResult {
  /** The number 1; anything else is a failure. */
  success?: unknown;
  voiceMsg?: string;
}

/** Lets the driver feel, and hear, what became of a code. There is no answer when the request has failed. */
export function announce(answer?: ScanResult, speaks = true) {
  nativeBridge.tellNativeVibrationWithType(answer?.success === 1 ? 'success' : 'failure');
  if (speaks && answer?.voiceMsg) nativeBridge.callNativeVoiceSpeak(answer.voiceMsg);
}
