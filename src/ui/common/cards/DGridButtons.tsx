import { useContext } from 'react';
import { PressWeight } from '#/platform/takingPresses';
import { Button } from '../Button';
import { Grid, type GridProps } from '../layout/Grid';
import { BottomButtons, type BottomButtonsProps } from './BottomButtons';

export interface GridButton {
  name: string;
  buttonType?: string;
  buttonDisable?: boolean;
  /** "page" only opens one. */
  actionType?: string;
}

export interface DGridButtonsProps<Item extends GridButton>
  extends Omit<GridProps<Item>, 'renderItem'>,
    Pick<BottomButtonsProps<Item>, 'onMenuPress' | 'onMorePress'> {
  /** "normal" draws the row at the foot of a card, anything else a grid. */
  showType?: string;
  onButtonPress?: (button: Item, index: number) => void;
}

/** Of a disabled button, which services often send with the type that it has otherwise. */
const disabledLooks: Record<string, string | undefined> = {
  primary: 'disabled',
  'ghost-primary': 'ghost-primary-disabled',
  'ghost-normal': 'ghost-normal-disabled',
};

/** The buttons that a service offers. */
export function DGridButtons<Item extends GridButton>({
  showType,
  onButtonPress,
  // The driver may not see which button the row has no room for.
  onMenuPress = button => onButtonPress?.(button, grid.data.indexOf(button)),
  onMorePress,
  columns = 3,
  style,
  ...grid
}: DGridButtonsProps<Item>) {
  const weight = useContext(PressWeight);
  if (showType === 'normal')
    return (
      <BottomButtons
        buttons={grid.data}
        onPress={onButtonPress}
        onMenuPress={onMenuPress}
        onMorePress={onMorePress}
      />
    );
  return (
    <Grid
      horizontalSpace={9}
      verticalSpace={8}
      {...grid}
      columns={columns}
      style={[{ paddingHorizontal: 0, paddingVertical: 0 }, style]}
      renderItem={(button, index) => {
        const { name, buttonType = 'primary', buttonDisable, actionType } = button;
        return (
          <PressWeight value={actionType === 'page' ? 'normal' : weight}>
            <Button
              type={(buttonDisable && disabledLooks[buttonType]) || buttonType}
              disabled={Boolean(buttonDisable)}
              style={{ height: 40 }}
              onPress={() => onButtonPress?.(button, index)}
            >
              {name}
            </Button>
          </PressWeight>
        );
      }}
    />
  );
}
