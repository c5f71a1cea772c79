import { Svg, type SvgTextProps } from '#/platform/ui/Svg';
import { type IconName, iconSvgMap } from './iconSvgMap';

/** A number of points, or one of the kit's sizes: "sm", "md", and anything else for the largest. */
export type IconSize = number | string;

const sizes: Record<string, number> = { sm: 16, md: 20 };

export const iconSide = (size: IconSize = 'sm') => (typeof size === 'number' ? size : (sizes[size] ?? 24));

interface IconProps extends SvgTextProps {
  icon?: IconName;
  size?: IconSize;
  color?: string;
}

/** A named icon in one colour. */
export function Icon({ icon, size, color = '#333333', ...rest }: IconProps) {
  const side = iconSide(size);
  return <Svg xml={icon && iconSvgMap[icon]} width={side} height={side} fill={color} {...rest} />;
}
