import { StyleSheet, Text } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { PageScroll } from '#/shell/common/PageScroll';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { Timeline } from '#/ui/sales/Timeline';
import type { ApprovalStep } from './records';

const stepOf = ({ status_str, description, apply_time_str = '' }: ApprovalStep, index: number) => ({
  marker: index === 0 ? <StaticIcon icon="icon/dot_sel" /> : undefined,
  right: [
    <Text key="state" style={[styles.state, index === 0 && styles.current]}>
      {status_str}
    </Text>,
    ...(description && !isEmpty(description) ? [description] : []),
    apply_time_str,
  ],
});

interface Params {
  approvals: ApprovalStep[];
}

/** How a return has come to where it is. The current step comes first. */
export default class ReturnStepsPage extends PageBase<Params> {
  private readonly steps: ApprovalStep[] = (this.checkParams(['approvals']) && this.params?.approvals) || [];

  override render() {
    return (
      <SalesPage title="退货进度">
        <PageScroll style={styles.page} contentContainerStyle={styles.steps}>
          <Timeline rows={this.steps.map(stepOf)} />
        </PageScroll>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  steps: { paddingVertical: 24, paddingHorizontal: 16 },
  state: { fontSize: 16, fontWeight: 'bold', color: colors.grey },
  current: { color: colors.blue },
});
