import { useState } from 'react';
import type { StyleProp } from 'react-native';
import { replaceAt } from '#/platform/functions';
import { CStyleSheet, Text, TextInput, View } from '../primitives';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import type { TextStyle, ViewStyle } from '../theme/resolve';
import { LabelTextInput } from './LabelTextInput';
import { TagSelect } from './TagSelect';

export interface FormTag {
  key: string | number;
  label: string;
  /** The text written for the tag. */
  value?: string | null;
  /** Built in: it can't be deleted. */
  default?: boolean;
  selected?: boolean;
}

export interface TagInputProps {
  /** The tags on offer. */
  data?: readonly FormTag[];
  /** A stored answer, read once. */
  defaultData?: readonly FormTag[] | null;
  /** Of all texts together. */
  maxLength?: number;
  placeholder?: string;
  canAdd?: boolean;
  /** Told the answer after every change: the chosen tags with their texts, or one record with the free text. */
  onAreaChange?: (list: FormTag[]) => void;
  /** The cross of a tag was pressed. Its owner takes `rest` as the new tags and calls `done`. */
  onTagDelete?: (tag: FormTag, index: number, rest: FormTag[], done: () => void) => void;
  onTagAdd?: () => void;
  styles?: StyleOverrides<typeof cStyles>;
  style?: StyleProp<ViewStyle>;
}

/** The answer of a user who chose no tag. */
const FREE_TEXT = 'single_key';
const freeText = (value: string): FormTag => ({ key: FREE_TEXT, label: '', value, default: false });

const lengthOf = (list: readonly FormTag[]) =>
  list.reduce((length, { value }) => length + (value?.length ?? 0), 0);

/** A remark written freely or, once tags are chosen, tag by tag. */
export function TagInput(props: TagInputProps) {
  const { data = [], defaultData, maxLength = 100, onAreaChange, onTagDelete, onTagAdd } = props;
  const styles = useStyles(cStyles, props.styles);
  /** The chosen tags in the order of their choice, or at most one record with the free text. */
  const [answer, setAnswer] = useState<readonly FormTag[]>(() =>
    defaultData?.length === 1 && defaultData[0].key === FREE_TEXT
      ? [freeText(defaultData[0].value ?? '')]
      : (defaultData?.filter(({ selected }) => selected) ?? []),
  );
  const text = answer.find(({ key }) => key === FREE_TEXT)?.value ?? '';
  const chosen = answer.filter(({ key }) => key !== FREE_TEXT);

  const change = (next: FormTag[]) => {
    setAnswer(next);
    onAreaChange?.(next);
  };
  const without = (list: readonly FormTag[], tag: FormTag) => list.filter(({ key }) => key !== tag.key);

  const pressTag = (indexes: number[], index: number) => {
    const tag = data[index];
    // What was written freely goes to the first tag.
    if (indexes.includes(index)) change([...chosen, { ...tag, selected: true, value: text }]);
    else change(without(chosen, tag));
  };

  const deleteTag = (tag: FormTag, index: number) => {
    const rest = data.filter((_, place) => place !== index).map(other => ({ ...other }));
    onTagDelete?.(tag, index, rest, () => setAnswer(held => without(held, tag)));
  };

  return (
    <View style={[{ marginHorizontal: 12 }, props.style]}>
      <View style={styles.tagWrap}>
        <TagSelect
          data={data}
          labelKey="label"
          multi
          selectedIndexs={data.flatMap((tag, index) =>
            chosen.some(({ key }) => key === tag.key) ? [index] : [],
          )}
          canAdd={props.canAdd}
          onPress={pressTag}
          onDelete={deleteTag}
          onAdd={onTagAdd}
          style={styles.tagSelectStyle}
        />
        <View style={styles.tagLineStyle} />
      </View>
      <View style={{ marginHorizontal: 16 }}>
        {!chosen.length && (
          <TextInput
            multiline
            maxLength={maxLength}
            placeholder={props.placeholder}
            value={text}
            onChangeText={typed => change([freeText(typed)])}
            style={styles.textInputStyle}
          />
        )}
        <View style={styles.labelTextInputWrap}>
          {chosen.map((tag, index) => (
            <LabelTextInput
              key={tag.key}
              label={tag.label}
              value={tag.value}
              area={chosen}
              keyIndex={tag.key}
              maxTotal={maxLength}
              onChangeText={value => change(replaceAt(chosen, index, { ...tag, value }))}
              onDelete={() => change(without(chosen, tag))}
              style={props.styles?.textInputStyle as StyleProp<TextStyle>}
            />
          ))}
        </View>
      </View>
      <Text style={styles.numberText}>{`${lengthOf(answer)}/${maxLength}`}</Text>
    </View>
  );
}

export const cStyles = CStyleSheet.create({
  tagWrap: { flexDirection: 'column' },
  tagSelectStyle: { paddingHorizontal: 16, paddingTop: 16 },
  textInputStyle: {
    minHeight: 40,
    marginTop: 7,
    paddingTop: 0,
    color: '$text_color',
    fontSize: 14,
    lineHeight: 20,
  },
  numberText: {
    marginRight: 8,
    alignSelf: 'flex-end',
    color: '$text_color_sub',
    fontSize: '$font_size_hint',
  },
  tagLineStyle: {
    height: CStyleSheet.hairlineWidth,
    marginTop: 10,
    marginHorizontal: 16,
    backgroundColor: '$border_color',
  },
  labelTextInputWrap: { marginTop: 13 },
});
