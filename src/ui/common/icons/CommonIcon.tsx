import { useTheme } from '../theme/Provider';
import { getTransFormedThemeValue } from '../theme/resolve';
import { type CommonIconName, commonIcons } from './names';
import { type IconLook, TurnedDrawing } from './TurnedDrawing';

interface CommonIconProps extends IconLook {
  name: CommonIconName;
}

/** An icon of the kit. Its colour may be a value of the theme. */
export function CommonIcon({ name, color = '$text_color', ...look }: CommonIconProps) {
  const { theme } = useTheme();
  if (!name) throw new Error('name 解析错误！');
  return (
    <TurnedDrawing drawing={commonIcons[name]} color={getTransFormedThemeValue(theme, color)} {...look} />
  );
}
