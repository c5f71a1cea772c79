import { View } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { commonStyles } from '#/ui/sales/commonStyles';
import { PageHeader, type PageHeaderProps } from '#/ui/sales/titleBars/PageHeader';

interface Props extends PageHeaderProps {
  /** For a page that ends in something fixed, such as a button: keeps it clear of the phone's lower edge. */
  safe?: boolean;
}

/** The frame of a sales page: the title bar with its back arrow, and the page below. */
export const SalesPage = ({ safe, children, ...header }: Props) => (
  <View style={[commonStyles.page, safe && { paddingBottom: bottomHeight }]}>
    <PageHeader {...header} />
    {children}
  </View>
);
