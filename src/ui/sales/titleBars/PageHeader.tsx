import { Header, type HeaderProps } from '#/ui/sales/plain/Header';

export type PageHeaderProps = HeaderProps;

/** The title bar of most sales pages. A style of the caller takes the place of its grey. */
export const PageHeader = ({ style = grey, ...header }: PageHeaderProps) => (
  <Header {...header} style={style} />
);

const grey = { backgroundColor: '#f5f5f5' };
