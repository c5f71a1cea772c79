import { StyleSheet, Text, View } from 'react-native';
import { popupCard } from '#/features/sales/blocks/popupCard';
import { PageScroll } from '#/shell/common/PageScroll';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { MemberTask, TaskStage } from './records';
import { StageBar, StageProgress } from './StageProgress';
import { CouponTile } from './tiles';

interface Params {
  list?: MemberTask;
}

/** The stages of what a merchant is rewarded for as a member. */
export default class MemberTaskPage extends PageBase<Params> {
  override render() {
    const stages = this.params?.list?.stage_list ?? [];
    return (
      <SalesPage white title="会员任务">
        <PageScroll contentContainerStyle={styles.content}>
          {stages.map((stage, place) => (
            <View key={stage.desc ?? place} style={styles.stage}>
              <View style={styles.line}>
                <View style={styles.texts}>
                  <View style={styles.name}>
                    <Text style={styles.title}>{stage.desc}</Text>
                    <Status stage={stage} />
                  </View>
                  <Text style={styles.note}>{stage.activityTime}</Text>
                  <View style={styles.line}>
                    <StaticIcon icon="icon/vip_task_tickert_small" style={styles.ticket} />
                    <Text style={styles.reward}>{stage.reward}</Text>
                  </View>
                </View>
                <Text accessibilityRole="button" style={styles.show} onPress={() => showReward(stage)}>
                  查看
                </Text>
              </View>
              <StageProgress stage={stage} />
            </View>
          ))}
          {stages.length === 0 && <Text style={styles.none}>暂无数据</Text>}
        </PageScroll>
      </SalesPage>
    );
  }
}

const Status = ({ stage: { statusDesc } }: { stage: TaskStage }) =>
  statusDesc ? <Text style={styles.status}>{statusDesc}</Text> : null;

const showReward = (stage: TaskStage) => {
  const content = (close: () => void) => {
    const rewards = stage.reward_info ?? [];
    return (
      <>
        <Text style={[styles.note, styles.centred]}>{stage.activityTime}</Text>
        <View style={styles.line}>
          <Status stage={stage} />
          <Text style={styles.percent}>{stage.progressDesc}</Text>
        </View>
        <StageBar stage={stage} />
        <View style={styles.rewards}>
          <Text style={styles.tag}>任务奖励</Text>
          {rewards.slice(0, 3).map(({ sub_value = '', date_tip }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: coupons have no names
            <CouponTile key={place} name={`${sub_value}元`} desc={date_tip?.value ?? ''} />
          ))}
          {rewards.length === 0 && (
            <PageScroll style={styles.goods}>
              <Text style={styles.reward}>{stage.goods_desc}</Text>
            </PageScroll>
          )}
        </View>
        <Button type="primary" onPress={close}>
          知道了
        </Button>
      </>
    );
  };
  popupCard(stage.desc ?? '', content, { maskClosable: true });
};

const styles = StyleSheet.create({
  content: { paddingTop: 8 },
  stage: {
    gap: 8,
    padding: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 6 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  status: {
    paddingHorizontal: 4,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    fontWeight: 'bold',
    color: colors.red,
    backgroundColor: `${colors.red}26`,
  },
  note: { fontSize: 12, color: colors.grey },
  percent: { flex: 1, fontSize: 12, textAlign: 'right', color: colors.ink },
  centred: { textAlign: 'center' },
  ticket: { width: 12, height: 10 },
  reward: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  show: {
    alignSelf: 'flex-start',
    marginTop: 10,
    paddingHorizontal: 13,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: colors.blue,
    fontSize: 14,
    lineHeight: 26,
    color: colors.blue,
  },
  none: { paddingVertical: 80, fontSize: 14, textAlign: 'center', color: colors.grey },
  rewards: {
    minHeight: 88,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.red,
  },
  tag: {
    position: 'absolute',
    top: -9,
    paddingHorizontal: 8,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    color: colors.white,
    backgroundColor: colors.red,
  },
  goods: { maxHeight: 120 },
});
