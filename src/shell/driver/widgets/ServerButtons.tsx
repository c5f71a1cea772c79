import type { StyleProp } from 'react-native';
import { DGridButtons, type GridButton } from '#/ui/common/cards/DGridButtons';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import type { ServerButtonGrid } from './serverRecords';

const MOST_COLUMNS = 3;

export interface ServerButtonsProps<Button extends GridButton> {
  buttons?: ServerButtonGrid<Button>;
  /** Gets the pressed record as the service sent it. */
  onPress: (button: Button) => void;
  style?: StyleProp<ViewStyle>;
}

/** The buttons that a service offers on a card or at the bottom of a page. */
export function ServerButtons<Button extends GridButton>({
  buttons,
  onPress,
  style,
}: ServerButtonsProps<Button>) {
  const { data = [], ...settings } = buttons ?? {};
  if (data.length === 0) return null;
  return (
    <DGridButtons
      {...settings}
      data={data}
      columns={Math.min(data.length, MOST_COLUMNS)}
      style={style}
      onButtonPress={button => onPress(button)}
    />
  );
}
