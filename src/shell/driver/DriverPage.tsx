import { NavigationBar, type NavigationBarProps } from '#/ui/common/layout/NavigationBar';
import { PageView } from '#/ui/common/layout/PageView';

interface Props extends NavigationBarProps {
  /** What the back arrow does, usually the page's `goBack`. Tabs of the host have none. */
  onBack?: () => void;
  /** Keeps clear of the strip at the bottom that belongs to the system. */
  safe?: boolean;
}

/** The frame of a driver's page: the title bar with its back arrow, and the page below. */
export function DriverPage({ onBack, safe, children, ...bar }: Props) {
  return (
    <PageView safe={safe}>
      <NavigationBar
        type="primary"
        showBottomBorder={false}
        showLeft={onBack !== undefined}
        onPressLeft={onBack}
        {...bar}
      />
      {children}
    </PageView>
  );
}
