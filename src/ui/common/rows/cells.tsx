/*
 * Passes the base kit's row and row group through `withTokens`, and resolves the colour of the
 * row's right icon by itself, because it comes as a property outside the styles.
 */
import type { ComponentProps } from 'react';
import { Cell as BaseCell } from '#/ui/base/Cell/Cell';
import { CellGroup as BaseCellGroup } from '#/ui/base/Cell/CellGroup';
import { useTheme } from '../theme/Provider';
import { getTransFormedThemeValue } from '../theme/resolve';
import { withTokens } from '../theme/withTokens';

const StyledCell = withTokens(BaseCell);

export type CellProps = ComponentProps<typeof StyledCell>;

/** The base kit's row for pages of this kit. */
export function Cell({ rightIconColor, ...rest }: CellProps) {
  // Read on each draw, so the icon follows the theme in use.
  const { theme } = useTheme();
  return <StyledCell {...rest} rightIconColor={getTransFormedThemeValue(theme, rightIconColor)} />;
}

export const CellGroup = withTokens(BaseCellGroup);
