import { View } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { useLeaveInput } from '#/shell/common/leaveInput';
import { commonStyles } from '#/ui/sales/commonStyles';
import { PageHeader, type PageHeaderProps } from '#/ui/sales/titleBars/PageHeader';

interface Props extends PageHeaderProps {
  /** For a page that ends in something fixed, such as a button: keeps it clear of the phone's lower edge. */
  safe?: boolean;
  /** Whether something would be lost with the page: then it asks before it is left. */
  hasInput?: boolean;
  /** What it asks, when that isn't whether to leave. */
  leaveTitle?: string;
}

/** The frame of a sales page: the title bar with its back arrow, and the page below. */
export function SalesPage({ safe, hasInput = false, leaveTitle, onBack, children, ...header }: Props) {
  const leave = useLeaveInput(hasInput, onBack, leaveTitle);
  return (
    <View style={[commonStyles.page, safe && { paddingBottom: bottomHeight }]}>
      <PageHeader {...header} onBack={leave} />
      {children}
    </View>
  );
}
