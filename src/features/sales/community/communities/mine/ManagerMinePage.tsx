import { View } from 'react-native';
import { PageScroll } from '#/shell/common/PageScroll';
import { commonStyles } from '#/ui/sales/commonStyles';
import { MineHeader } from './MineHeader';
import { PerformanceCard } from './PerformanceCard';

/** The tab of a community manager about himself. */
export default function ManagerMinePage() {
  return (
    <View style={commonStyles.page}>
      <MineHeader />
      <PageScroll>
        <PerformanceCard kind="manager" />
      </PageScroll>
    </View>
  );
}
