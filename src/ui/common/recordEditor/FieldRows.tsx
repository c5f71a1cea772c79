import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { Switch } from '#/ui/base/Switch';
import { DropMenu } from '../menus/DropMenu';
import { CStyleSheet, Text, View } from '../primitives';
import type { ViewStyle } from '../theme/resolve';
import type { FieldSetting } from './fields';

interface FieldRow {
  keyLabel: string;
  config?: FieldSetting;
  style?: StyleProp<ViewStyle>;
}

interface FieldRowProps<Value> extends FieldRow {
  value: Value;
  onChangeValue: (value: Value) => void;
}

function row({ keyLabel, config, style }: FieldRow, control: ReactNode) {
  return (
    <View style={[styles.box, style]}>
      <View style={styles.row}>
        <Text style={styles.title}>{config?.title ?? keyLabel}</Text>
        {control}
      </View>
    </View>
  );
}

const ITEM_HEIGHT = 44;

export function ChoseView(props: FieldRowProps<string>) {
  const { value, onChangeValue } = props;
  const { enumList = [] } = props.config ?? {};
  return row(
    props,
    <DropMenu
      data={enumList}
      index={enumList.indexOf(value)}
      itemHeight={ITEM_HEIGHT}
      maxHeight={ITEM_HEIGHT * Math.min(enumList.length, 6)}
      maxWidth={150}
      trianglePosition="right"
      style={styles.anchor}
      onClick={onChangeValue}
    >
      <Text style={styles.choice}>{value}</Text>
    </DropMenu>,
  );
}

export function SwitchView(props: FieldRowProps<boolean>) {
  const { value, onChangeValue } = props;
  return row(props, <Switch size={20} status={value} onPress={() => onChangeValue(!value)} />);
}

const styles = CStyleSheet.create({
  box: { paddingLeft: 16, backgroundColor: '$container_bg_color' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingRight: 16,
    borderBottomWidth: CStyleSheet.hairlineWidth,
    borderColor: '$border_color',
  },
  title: {
    flexShrink: 1,
    marginRight: 16,
    fontSize: '$font_size',
    fontWeight: 'bold',
    color: '$text_color',
  },
  // Fills the row, so that a press beside the short text counts too.
  anchor: { flexGrow: 1, alignItems: 'flex-end', marginVertical: -12, paddingVertical: 12 },
  choice: { fontSize: '$font_size', color: '$text_color_secondary' },
});
