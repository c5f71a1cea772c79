import { useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp } from 'react-native';
import { on } from '#/platform/events';
import { isEmpty } from '#/platform/functions';
import { CStyleSheet, Text, View } from '../primitives';
import type { ViewStyle } from '../theme/resolve';
import { Card, type CardProps } from './Card';
import { Selector } from './Selector';
import { TextArea } from './TextArea';

export interface SelectorInputChoice<Value = unknown> {
  key: string | number;
  label: string;
  value?: Value;
  /** Opens a text area while it is chosen. */
  inputEnabled?: boolean;
  textValue?: string | null;
  placeHolder?: string;
  maxLength?: number;
}

/** A chosen choice with the text written for it. */
export interface SelectedChoice<Value = unknown>
  extends Pick<SelectorInputChoice<Value>, 'key' | 'label' | 'value'> {
  desc: string;
  index: number;
}

interface SelectorInputProps<Value> extends Pick<CardProps, 'title' | 'titleStyle' | 'showTag' | 'desc'> {
  data?: readonly SelectorInputChoice<Value>[];
  /** The choice at first; later changes don't count. */
  defaultSelIndexs?: readonly number[];
  /** Several choices at once. */
  multiEnabled?: boolean;
  /** Told the choice at first and after every change of it or of its texts. */
  onSelected?: (list: SelectedChoice<Value>[]) => void;
  /** The microphone of a choice's text area. The page sends what it heard as the event "MicEmitter". */
  onMic?: (key: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** A titled row of choices, some of which ask for a remark. */
export function SelectorInput<Value>(props: SelectorInputProps<Value>) {
  const { data = [], defaultSelIndexs = [], multiEnabled = false, onSelected, onMic } = props;
  const [chosen, setChosen] = useState(defaultSelIndexs);
  /** What was written for the choices, by their keys. It stays when a choice is taken back. */
  const [texts, setTexts] = useState<Record<string, string>>(() =>
    Object.fromEntries(data.flatMap(({ key, textValue }) => (textValue ? [[key, textValue]] : []))),
  );

  const select = (indexes: readonly number[], written: typeof texts) => {
    setChosen(indexes);
    setTexts(written);
    const list = data.map(({ key, label, value, textValue }, index) => {
      return { key, label, desc: written[key] ?? textValue ?? '', value, index };
    });
    onSelected?.(list.filter(({ index }) => indexes.includes(index)));
  };
  const write = (text: string, key: string) => select(chosen, { ...texts, [key]: text });

  const begin = useEffectEvent(() => select(chosen, texts));
  const hear = useEffectEvent(({ key, text }: { key: string; text: string }) => {
    // Nothing was recognised: what is written stays.
    if (!isEmpty(text)) write(text, key);
  });
  useEffect(() => {
    begin();
    return on('MicEmitter', payload => hear(payload));
  }, []);

  if (!data.length) return null;
  return (
    <Card
      title={props.title}
      titleStyle={props.titleStyle}
      showTag={props.showTag}
      desc={props.desc}
      style={[{ paddingRight: 16 }, props.style]}
    >
      <Selector
        data={data}
        labelKey="label"
        defaultSelIndexs={defaultSelIndexs}
        multi={multiEnabled}
        onPress={indexes => select(indexes, texts)}
        style={styles.selector}
      />
      {data.map(({ key, label, inputEnabled, textValue, placeHolder, maxLength }, index) =>
        inputEnabled && chosen.includes(index) ? (
          <View key={key} style={styles.remark}>
            <Text style={styles.subtitle}>{label}</Text>
            <TextArea
              textKey={String(key)}
              value={texts[key] ?? textValue}
              placeholder={placeHolder}
              maxLength={maxLength}
              onGetText={write}
              onMic={onMic}
              style={{ borderWidth: 1 }}
            />
          </View>
        ) : null,
      )}
    </Card>
  );
}

const styles = CStyleSheet.create({
  selector: { marginTop: 16, marginBottom: 8 },
  remark: { marginBottom: 16 },
  subtitle: { marginBottom: 16, color: '$text_color', fontSize: '$font_size_hint', fontWeight: 'bold' },
});
