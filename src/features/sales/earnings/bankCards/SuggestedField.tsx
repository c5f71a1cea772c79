import { useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Answer } from '#/shell/common/Answer';
import { useDrawnAnswer } from '#/shell/common/useAnswer';
import { colors } from '#/ui/common/theme/colors';
import { InputItem } from '#/ui/sales/InputItem';

const TYPING_PAUSE_MS = 200;
const ROW_HEIGHT = 44;
/** Half a row shows that there are more. */
const MOST_HEIGHT = 3.5 * ROW_HEIGHT;

interface Props<Row> {
  label: string;
  placeholder: string;
  value: string;
  onType: (text: string) => void;
  /** Gives nothing where it can't be asked. */
  suggest: (text: string) => Promise<Row[]> | undefined;
  nameOf: (row: Row) => string | undefined;
  onPick: (row: Row) => void;
  /** Whether the suggestions show. They stay when the keyboard goes, which may be to see them. */
  isOpen: boolean;
  onOpen: () => void;
  /** Above those of the rows that its suggestions lie over. */
  zIndex: number;
}

/** A field of a form whose text has to be one of those that the service suggests. */
export function SuggestedField<Row>({
  label,
  placeholder,
  value,
  nameOf,
  onPick,
  isOpen,
  zIndex,
  ...props
}: Props<Row>) {
  const latest = useRef(props);
  latest.current = props;
  const [rows] = useState(() => new Answer((text: string) => latest.current.suggest(text)));
  useDrawnAnswer(rows);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  const lookUp = (text: string) => {
    clearTimeout(pause.current);
    latest.current.onOpen();
    if (text.trim()) pause.current = setTimeout(() => rows.show(text), TYPING_PAUSE_MS);
  };
  const type = (text: string) => {
    latest.current.onType(text);
    lookUp(text);
  };
  const pick = (row: Row) => {
    onPick(row);
    Keyboard.dismiss();
  };

  const shown = (isOpen && value.trim() !== '' && rows.value) || [];
  const height = Math.min(MOST_HEIGHT, shown.length * ROW_HEIGHT);
  return (
    // The suggestions lie over the rows below, which stay where they are. A phone that has to put the field into another
    // place among the views takes the keyboard away from it.
    <View style={{ zIndex, marginBottom: -height }}>
      <InputItem
        labelNumber={5}
        placeholder={placeholder}
        value={value}
        onChange={type}
        onFocus={() => lookUp(value)}
      >
        {label}
      </InputItem>
      {height > 0 && (
        <ScrollView nestedScrollEnabled style={[styles.list, { height }]}>
          {shown.map((row, place) => (
            <Text
              key={nameOf(row) ?? place}
              accessibilityRole="button"
              numberOfLines={1}
              ellipsizeMode="middle"
              style={styles.row}
              onPress={() => pick(row)}
            >
              {nameOf(row)}
            </Text>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.ground },
  row: { height: ROW_HEIGHT, paddingHorizontal: 16, fontSize: 14, lineHeight: ROW_HEIGHT, color: colors.ink },
});
