import { type ButtonProps, Button as KitButton } from '../common/Button';

/** The button of the sales apps: not dimmed while pressed, and disabled by any value that is true. */
export function Button({ disabled, ...rest }: ButtonProps) {
  return (
    <KitButton
      activeOpacity={1}
      {...rest}
      disabled={disabled === undefined ? undefined : Boolean(disabled)}
    />
  );
}
