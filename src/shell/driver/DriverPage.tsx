import { NavigationBar, type NavigationBarProps } from '#/ui/common/layout/NavigationBar';
import { PageView } from '#/ui/common/layout/PageView';

interface Props extends NavigationBarProps {
  /** Keeps clear of the strip at the bottom that belongs to the system. */
  safe?: boolean;
}

/** The frame of a driver's page: the title bar with its back arrow, and the page below. */
export const DriverPage = ({ safe, children, ...bar }: Props) => (
  <PageView safe={safe}>
    <NavigationBar type="primary" showBottomBorder={false} {...bar} />
    {children}
  </PageView>
);
