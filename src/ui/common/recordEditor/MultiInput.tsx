import { useEffect, useState } from 'react';
import { bottomHeight } from '#/platform/screen';
import { useDraft } from '#/ui/base/core/useDraft';
import { ConfirmBtns } from '../ConfirmBtns';
import { Form } from '../forms';
import { DEVICE_HEIGHT } from '../layout/measures';
import { Modal } from '../popups/Modal';
import { toast } from '../popups/ToastView';
import { ScrollView, TouchableOpacity, View, type ViewProps } from '../primitives';
import { ChoseView, SwitchView } from './FieldRows';
import { type EditedRecord, type FieldSettings, fromFields, toFields } from './fields';

interface MultiInputProps extends Omit<ViewProps, 'onBlur'> {
  /** Another record takes the place of all edits. */
  value: EditedRecord;
  config?: FieldSettings;
  /** "view" shows the fields in the page; otherwise a sheet does, which a press on the children opens. */
  type?: 'view';
  /** Opens and closes the sheet when it changes. */
  isModalAlert?: boolean;
  onDisplay?: () => void;
  onDismiss?: () => void;
  /** After a choice, and when the user leaves a text. */
  onBlur?: (record: EditedRecord, key: string) => void;
  onResetPress?: () => void;
  onConfirmPress?: (record: EditedRecord) => void;
}

/** Edits the values of a flat record: one row for each, by its setting or its kind. */
export function MultiInput({
  value,
  config = {},
  type,
  isModalAlert = false,
  onDisplay,
  onDismiss,
  onBlur,
  onResetPress,
  onConfirmPress,
  children,
  ...rest
}: MultiInputProps) {
  const [fields, setFields] = useDraft(toFields(value), value);

  const [isOpen, setOpen] = useState(isModalAlert);
  useEffect(() => setOpen(isModalAlert), [isModalAlert]);

  /** Nothing while a text isn't the JSON that it should be; the user then sees why. */
  const readRecord = (from: EditedRecord) => {
    try {
      return fromFields(from, value, config);
    } catch {
      toast('内容格式不正确');
      return undefined;
    }
  };
  const change = (key: string, field: unknown) => {
    const next = { ...fields, [key]: field };
    setFields(next);
    return next;
  };
  const report = (from: EditedRecord, key: string) => {
    const record = onBlur && readRecord(from);
    if (record) onBlur(record, key);
  };

  const rows = Object.keys(value).map(key => {
    const setting = config[key];
    const choice = {
      keyLabel: key,
      config: setting,
      onChangeValue: (field: unknown) => report(change(key, field), key),
    };
    if (setting?.type === 'enum') return <ChoseView key={key} {...choice} value={String(fields[key])} />;
    if (setting?.type === 'switch' || typeof value[key] === 'boolean')
      return <SwitchView key={key} {...choice} value={Boolean(fields[key])} />;
    return (
      <Form.TextInput
        key={key}
        title={setting?.title ?? key}
        placeholder={setting?.hint ?? key}
        value={fields[key] as string}
        textAlign="right"
        onChange={text => change(key, text)}
        onBlur={() => report(fields, key)}
      />
    );
  });
  if (type === 'view') return rows;

  const dismiss = () => {
    setOpen(false);
    onDismiss?.();
  };
  const press = (kind: 'reset' | 'confirm') => {
    if (kind === 'reset') {
      setFields(toFields(value));
      onResetPress?.();
      return;
    }
    const record = readRecord(fields);
    if (!record) return;
    dismiss();
    onConfirmPress?.(record);
  };
  const display = () => {
    setOpen(true);
    onDisplay?.();
  };
  return (
    <View {...rest}>
      {children && <TouchableOpacity onPress={display}>{children}</TouchableOpacity>}
      <Modal popup maskClosable visible={isOpen} onClose={dismiss}>
        <ScrollView style={{ maxHeight: DEVICE_HEIGHT * 0.8 }}>{rows}</ScrollView>
        <ConfirmBtns
          leftLabel="重置"
          rightLabel="确认"
          style={{ paddingBottom: bottomHeight + 8 }}
          onItemPress={press}
        />
      </Modal>
    </View>
  );
}
