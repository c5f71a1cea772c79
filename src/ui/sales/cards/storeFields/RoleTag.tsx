import type { StyleProp } from 'react-native';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import { colors } from '../../../common/theme/colors';
import { Tag } from './Tag';

/** The roles that are named beside a person, by their codes. */
export const ROLE_TAG: Record<string, { name: string; backgroundColor: string } | undefined> = {
  115: { name: '优选司机', backgroundColor: colors.green },
  116: { name: '司机销售', backgroundColor: colors.green },
  118: { name: '副区长-主管', backgroundColor: colors.blue },
  119: { name: '副区长-销售', backgroundColor: colors.blue },
  4: { name: 'CBD销售', backgroundColor: colors.blue },
};

interface RoleTagProps {
  roleCode?: number | string;
  style?: StyleProp<ViewStyle>;
}

/** The badge of a person's role; most roles have none. */
export function RoleTag({ roleCode, style }: RoleTagProps) {
  const role = ROLE_TAG[String(roleCode)];
  return role && <Tag text={role.name} style={[{ backgroundColor: role.backgroundColor }, style]} />;
}
