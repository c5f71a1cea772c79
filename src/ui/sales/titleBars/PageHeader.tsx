import { Header, type HeaderProps } from '#/ui/sales/plain/Header';
import { colors } from '../../common/theme/colors';

export type PageHeaderProps = HeaderProps;

/** The title bar of most sales pages. A style of the caller takes the place of its grey. */
export const PageHeader = ({ style = grey, ...header }: PageHeaderProps) => (
  <Header {...header} style={style} />
);

const grey = { backgroundColor: colors.ground };
