import { useLeaveInput } from '#/shell/common/leaveInput';
import { NavigationBar, type NavigationBarProps } from '#/ui/common/layout/NavigationBar';
import { PageView } from '#/ui/common/layout/PageView';

interface Props extends NavigationBarProps {
  /** For a page that ends in something fixed, such as a button: keeps it clear of the phone's lower edge. */
  safe?: boolean;
  /** Whether something would be lost with the page: then it asks before it is left. */
  hasInput?: boolean;
}

/** The frame of a driver's page: the title bar with its back arrow, and the page below. */
export function DriverPage({ safe, hasInput = false, onBack, children, ...bar }: Props) {
  const leave = useLeaveInput(hasInput, onBack);
  return (
    <PageView safe={safe}>
      <NavigationBar type="primary" showBottomBorder={false} onBack={leave} {...bar} />
      {children}
    </PageView>
  );
}
