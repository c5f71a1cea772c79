import { colors } from '../../common/theme/colors';
import { Header, type HeaderProps } from './Header';

export type PageHeaderProps = HeaderProps;

/** The title bar of most sales pages. A style of the caller takes the place of its grey. */
export const PageHeader = ({ style = grey, ...header }: PageHeaderProps) => (
  <Header {...header} style={style} />
);

const grey = { backgroundColor: colors.ground };
