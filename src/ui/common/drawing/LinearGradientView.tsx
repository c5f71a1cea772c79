import { Gradient } from '#/platform/ui/Gradient';
import { View, type ViewProps } from '../primitives';
import { useTheme } from '../theme/Provider';
import { getTransFormedThemeValue } from '../theme/resolve';

interface LinearGradientViewProps extends ViewProps {
  startColor?: string;
  stopColor?: string;
  startOpacity?: number;
  stopOpacity?: number;
  /** Where the run begins and ends, in percent of the view; downwards by default. */
  x1?: string;
  y1?: string;
  x2?: string;
  y2?: string;
}

/** A view whose ground runs from one colour of the theme to another. */
export function LinearGradientView({
  startColor = '$primary_color',
  stopColor = '$primary_color',
  startOpacity,
  stopOpacity,
  x1,
  y1,
  x2,
  y2,
  children,
  ...rest
}: LinearGradientViewProps) {
  const { theme } = useTheme();
  return (
    <View {...rest}>
      <Gradient
        from={getTransFormedThemeValue(theme, startColor)}
        to={getTransFormedThemeValue(theme, stopColor)}
        fromOpacity={startOpacity}
        toOpacity={stopOpacity}
        {...{ x1, y1, x2, y2 }}
      />
      {children}
    </View>
  );
}
