/*
 * Keeps one record editor ready and fills it from events. `popupConfig` sends its payload as an
 * event, the mounted `MultiModal` stores it as state and opens, and `MultiInput` does the editing
 * until it reports the dismissal.
 */
import { useEffect, useState } from 'react';
import { emit, on } from '#/platform/events';
import type { EditedRecord, FieldSettings } from './fields';
import { MultiInput } from './MultiInput';

export const POPUP_CONFIG_KEY = 'POPUP_CONFIG_KEY';

interface PopupConfig {
  value?: EditedRecord;
  config?: FieldSettings;
  onConfirmPress?: (record: EditedRecord) => void;
}

/**
 * One object for all redraws, so that the default value keeps its identity.
 */
const nothing: EditedRecord = {};

/** Stands once in a page or an app, for the record editor that `popupConfig` opens from anywhere in the code. */
export function MultiModal() {
  const [{ value = nothing, ...payload }, setPayload] = useState<PopupConfig>({});
  const [isOpen, setOpen] = useState(false);
  useEffect(
    () =>
      on(POPUP_CONFIG_KEY, next => {
        // Merged over the payload before: what a call leaves out keeps its earlier setting.
        setPayload(before => ({ ...before, ...next }));
        setOpen(true);
      }),
    [],
  );
  return (
    <MultiInput
      {...payload}
      pointerEvents="box-none"
      value={value}
      isModalAlert={isOpen}
      onDismiss={() => setOpen(false)}
    />
  );
}

export const popupConfig = (payload: PopupConfig) => emit(POPUP_CONFIG_KEY, payload);
