import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { TouchableOpacity } from '../core/touchables';
import type { WheelHandle } from '../core/WheelColumn';
import { Loading } from '../Loading';
import type { ThemeNew } from '../theme';
import { useStyleNew, useThemeNew } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';
import { type Choice, choose, columnsOf, type PickerData, type PickerOption } from './choice';
import { PickerColumn } from './PickerColumn';

const createStyles = (theme: ThemeNew) => ({
  // The last rows are turned with a thumb, too: they keep clear of an iPhone's lower edge.
  wrapper: { paddingBottom: bottomHeight, backgroundColor: theme.container_bg_color },
  wrapperHeader: {
    flexDirection: 'row',
    alignItems: 'center',
    height: theme.picker_header_height,
    borderBottomWidth: 1,
    borderBottomColor: theme.border_color,
  } satisfies ViewStyle,
  wrapperHintText: {
    fontSize: theme.font_size_sm,
    color: theme.primary_color,
    paddingHorizontal: theme.picker_wrapper_hint_text_padding,
  },
  /** Of one of the two buttons alone. */
  okText: {},
  dismissText: {},
  wrapperHeaderInner: { flex: 1 },
  wrapperHeaderInnerText: {
    fontSize: theme.font_size,
    color: theme.text_color,
    textAlign: 'center',
  } satisfies TextStyle,
  wrapperContent: { flexDirection: 'row' } satisfies ViewStyle,
  pickerLoading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.container_bg_color,
    opacity: 0.95,
  } satisfies ViewStyle,
});

type Report<Value> = (values: Choice<Value>['values'], items: Choice<Value>['items']) => void;

export interface PickerProps<Value> {
  data: PickerData<Value>;
  /** The number of columns of a tree; a list without children has one. */
  cols?: number;
  /** Read only when the picker is first drawn. */
  initialValue?: readonly (Value | undefined)[];
  title?: string;
  okText?: string;
  dismissText?: string;
  showToolbar?: boolean;
  visibleItemCount?: number;
  /** Laid over every column. */
  itemStyle?: StyleProp<ViewStyle>;
  loading?: boolean;
  /** A column came to rest. `onChange` follows with the whole choice. */
  onPickerChange?: (value: Value, option: PickerOption<Value>, column: number) => void;
  onChange?: Report<Value>;
  onOk?: Report<Value>;
  onDismiss?: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** Wheels side by side, under a bar to confirm or dismiss the choice. */
export function Picker<Value>(props: PickerProps<Value>) {
  const { data, cols = 3, initialValue = [], visibleItemCount = 5 } = props;
  const { picker_item_height: rowHeight } = useThemeNew();
  const styles = useStyleNew(createStyles, props.styles);
  const [values, setValues] = useState<Choice<Value>['values']>(() => [...initialValue]);
  /** Two wheels can come to rest before either is drawn anew. */
  const latest = useRef(values);
  const wheels = useRef<(WheelHandle | null)[]>([]);

  const change = (value: Value, option: PickerOption<Value>, column: number) => {
    props.onPickerChange?.(value, option, column);
    const next = [...latest.current];
    next[column] = value;
    const choice = choose(data, cols, next);
    latest.current = choice.values;
    props.onChange?.(choice.values, choice.items);
    setValues(choice.values);
  };

  const confirm = () => {
    // What the user sees in the band counts, also when a wheel still turns.
    for (const wheel of wheels.current) wheel?.stop();
    const choice = choose(data, cols, latest.current);
    props.onOk?.(choice.values, choice.items);
  };

  const hint = (id: string, text: string, style: TextStyle, press?: () => void) => (
    <TouchableOpacity accessibilityRole="button" testID={id} onPress={press} style={own.hint}>
      <Text style={[styles.wrapperHintText, style]}>{text}</Text>
    </TouchableOpacity>
  );

  return (
    <View testID={props.testID} style={[styles.wrapper, props.style]}>
      {(props.showToolbar ?? true) && (
        <View style={styles.wrapperHeader}>
          {hint('cancel', props.dismissText ?? '取消', styles.dismissText, props.onDismiss)}
          <View style={styles.wrapperHeaderInner}>
            <Text numberOfLines={1} style={styles.wrapperHeaderInnerText}>
              {props.title}
            </Text>
          </View>
          {hint('confirm', props.okText ?? '完成', styles.okText, confirm)}
        </View>
      )}
      <View style={[styles.wrapperContent, { height: rowHeight * visibleItemCount }]}>
        {columnsOf(data, cols, values).map(({ options, chosen }, column) => (
          <PickerColumn
            // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
            key={column}
            ref={wheel => {
              wheels.current[column] = wheel;
            }}
            data={options}
            value={chosen?.value}
            colIndex={column}
            visibleItemCount={visibleItemCount}
            onChange={change}
            style={props.itemStyle}
          />
        ))}
        {props.loading && (
          <View style={styles.pickerLoading}>
            <Loading size={48} />
          </View>
        )}
      </View>
    </View>
  );
}

const own = StyleSheet.create({ hint: { alignSelf: 'stretch', justifyContent: 'center' } });
