import { useRef } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { TouchableOpacity } from '#/ui/base/core/touchables';
import { useDraft } from '#/ui/base/core/useDraft';
import { WheelColumn, type WheelHandle } from '#/ui/base/core/WheelColumn';
import { type StyleOverrides, useStyles, useTheme } from '../theme/plainStyles';
import { columnsOf, defaultFieldNames, type FieldNames, type Option, type Value } from './options';
import { createStyles, type PickerStyles, ROW_HEIGHT, VISIBLE_ROWS } from './pickerStyles';

export interface PurePickerProps {
  /** One list of options for each column. With `cascade` the first column's list alone. */
  data?: readonly (readonly Option[])[];
  cols?: number;
  /** Each column lists the children of the option chosen before it. */
  cascade?: boolean;
  /** The choice to show. The picker keeps its own until its owner gives another one. */
  value?: Value | readonly (Value | undefined)[];
  fieldNames?: Partial<FieldNames>;
  onChange?: (values: Value[], options: Option[]) => void;
  onOk?: (values: Value[], options: Option[]) => void;
  okText?: string;
  cancelText?: string;
  needToolBar?: boolean;
  /** Laid over each column, by its place. */
  colStyles?: readonly StyleProp<ViewStyle>[];
  styles?: StyleOverrides<PickerStyles>;
  /** Called with false when the picker has done its work. */
  setVisible?: (visible: boolean) => void;
}

const touchMargin = { top: 20, bottom: 20, left: 20, right: 20 };

/** Wheels side by side, in their place. What stands in the band is what counts. */
export function PurePicker(props: PurePickerProps) {
  const { data = [[]], cols = 1, cascade = false, value = [], colStyles = [], setVisible } = props;
  if (!cascade && data.length !== cols) throw new Error('数据层级与cols保持一致');
  const theme = useTheme();
  const styles = useStyles(createStyles, props.styles);
  const fieldNames = { ...defaultFieldNames, ...props.fieldNames };
  const columnsFor = (values: readonly unknown[]) => columnsOf({ data, cols, cascade, fieldNames }, values);

  const [values, setValues] = useDraft<readonly unknown[]>([value].flat(), JSON.stringify(value));
  /** Two wheels can come to rest before either is drawn anew. */
  const latest = useRef(values);
  latest.current = values;
  const wheels = useRef<(WheelHandle | null)[]>([]);

  const report = (to?: PurePickerProps['onChange']) => {
    const chosen = columnsFor(latest.current).map(({ option }) => option);
    latest.current = chosen.map(option => option[fieldNames.value]);
    to?.([...latest.current] as Value[], chosen);
  };
  const change = (column: number, row: number) => {
    const next = [...latest.current];
    next[column] = columnsFor(next)[column].options[row]?.[fieldNames.value];
    latest.current = next;
    report(props.onChange);
    setValues(latest.current);
  };
  const confirm = () => {
    for (const wheel of wheels.current) wheel?.stop();
    report(props.onOk);
    setVisible?.(false);
  };

  return (
    <View style={styles.container}>
      {(props.needToolBar ?? true) && (
        <View style={styles.header}>
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={touchMargin}
            style={styles.headerBtn}
            onPress={() => setVisible?.(false)}
          >
            <Text style={styles.cancel}>{props.cancelText ?? '取消'}</Text>
          </TouchableOpacity>
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={touchMargin}
            style={styles.headerBtn}
            onPress={confirm}
          >
            <Text style={styles.submit}>{props.okText ?? '确定'}</Text>
          </TouchableOpacity>
        </View>
      )}
      <View style={styles.body}>
        {columnsFor(values).map(({ options, index }, column) => (
          <WheelColumn
            // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
            key={column}
            ref={wheel => {
              wheels.current[column] = wheel;
            }}
            options={options}
            index={index}
            rowHeight={ROW_HEIGHT}
            visibleRows={VISIBLE_ROWS}
            onSettle={row => change(column, row)}
            ground={theme.$fill_base}
            style={[styles.pickerWrap, colStyles[column]]}
            rowsStyle={styles.pickerRows}
            renderRow={option => (
              <View style={styles.row}>
                <Text numberOfLines={1} style={styles.rowText}>
                  {option[fieldNames.label]}
                </Text>
              </View>
            )}
          >
            <View style={styles.selector} />
          </WheelColumn>
        ))}
      </View>
    </View>
  );
}
