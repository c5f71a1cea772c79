import { View } from 'react-native';
import { PageScroll } from '#/shell/common/PageScroll';
import { sessionInfo } from '#/shell/sales/session';
import { commonStyles } from '#/ui/sales/commonStyles';
import { ChangesCard } from './ChangesCard';
import { MineHeader } from './MineHeader';
import { PerformanceCard } from './PerformanceCard';

/** The tab of a community salesperson about himself. */
export default function SalespersonMinePage() {
  return (
    <View style={commonStyles.page}>
      <MineHeader />
      <PageScroll>
        {!sessionInfo.app.isManager && <ChangesCard />}
        <PerformanceCard kind="salesperson" />
      </PageScroll>
    </View>
  );
}
