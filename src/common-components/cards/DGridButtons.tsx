import { Button } from '../Button';
import { Grid, type GridProps } from '../layout';

export interface GridButton {
  name: string;
  buttonType?: string;
  buttonDisable?: boolean;
}

export interface DGridButtonsProps<Item extends GridButton> extends Omit<GridProps<Item>, 'renderItem'> {
  onButtonPress?: (button: Item, index: number) => void;
}

/** A grid of the buttons that a service offers. */
export function DGridButtons<Item extends GridButton>({
  onButtonPress,
  columns = 3,
  style,
  ...grid
}: DGridButtonsProps<Item>) {
  return (
    <Grid
      horizontalSpace={9}
      verticalSpace={8}
      {...grid}
      columns={columns}
      style={[{ paddingHorizontal: 0, paddingVertical: 0 }, style]}
      renderItem={(button, index) => (
        <Button
          type={button.buttonType}
          disabled={Boolean(button.buttonDisable)}
          style={{ height: 40 }}
          onPress={() => onButtonPress?.(button, index)}
        >
          {button.name}
        </Button>
      )}
    />
  );
}
