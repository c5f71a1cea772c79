import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { PageScroll } from '#/shell/common/PageScroll';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { ApprovalStep } from './records';

interface Params {
  approvals: ApprovalStep[];
}

/** How a return has come to where it is. The current step comes first. */
export default class ReturnStepsPage extends PageBase<Params> {
  private readonly steps: ApprovalStep[] = (this.checkParams(['approvals']) && this.params?.approvals) || [];

  private readonly renderStep = (
    { status_str, description, apply_time_str }: ApprovalStep,
    index: number,
  ) => {
    const isCurrent = index === 0;
    const isOldest = !isCurrent && index === this.steps.length - 1;
    return (
      <View key={index} style={styles.step}>
        <View style={[styles.line, isCurrent && styles.fromMarker, isOldest && styles.toMarker]} />
        {isCurrent ? <StaticIcon icon="icon/dot_sel" style={styles.tick} /> : <View style={styles.dot} />}
        <View style={styles.texts}>
          <Text style={[styles.state, isCurrent && styles.current]}>{status_str}</Text>
          {!isEmpty(description) && <Text style={styles.note}>{description}</Text>}
          <Text style={styles.note}>{apply_time_str}</Text>
        </View>
      </View>
    );
  };

  override render() {
    return (
      <SalesPage title="退货进度">
        <PageScroll>{this.steps.map(this.renderStep)}</PageScroll>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  step: { paddingLeft: 48, backgroundColor: colors.white },
  line: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 24,
    width: StyleSheet.hairlineWidth,
    backgroundColor: colors.silver,
  },
  fromMarker: { top: 28 },
  toMarker: { bottom: undefined, height: 32 },
  tick: { position: 'absolute', top: 28, left: 16 },
  dot: {
    position: 'absolute',
    top: 32,
    left: 20,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: colors.grey,
  },
  texts: {
    gap: 12,
    paddingVertical: 24,
    paddingRight: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  state: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: colors.grey },
  current: { color: colors.blue },
  note: { fontSize: 12, lineHeight: 17, color: colors.grey },
});
