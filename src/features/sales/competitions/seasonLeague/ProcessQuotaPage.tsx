import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { seasonLeagueOperations } from './operations';
import type { ProcessQuota } from './records';

const { getProcessQuota } = callsOf(seasonLeagueOperations);

interface Params {
  sceneId: Id;
  title?: string;
}

/** The figures behind what a salesperson has contributed in a scene. */
export default class ProcessQuotaPage extends PageBase<Params> {
  private readonly quotas = new Answer(() => getProcessQuota({ scene_id: this.params?.sceneId }));

  override componentDidMount() {
    this.quotas.refresh();
  }

  override render() {
    return (
      <SalesPage title={this.params?.title} style={styles.bar}>
        <PageScroll contentContainerStyle={styles.content}>
          <AnswerView answer={this.quotas}>
            {({ scene_info: scene, process_quota: quotas = [] }) => (
              <>
                <View style={[styles.card, styles.summary]}>
                  <Text style={styles.sum}>{scene?.scene_quota_value ?? '-'}</Text>
                  <Caption text={scene?.scene_quota_title} tip={scene?.desc} />
                </View>
                {quotas.map(quota => (
                  <ProcessQuotaCard key={quota.title} info={quota} />
                ))}
              </>
            )}
          </AnswerView>
        </PageScroll>
      </SalesPage>
    );
  }
}

interface CaptionProps {
  text?: string;
  /** Explains it after a press. */
  tip?: string;
  isTitle?: boolean;
}

const Caption = ({ text, tip = '', isTitle }: CaptionProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    hitSlop={8}
    disabled={isEmpty(tip)}
    style={styles.caption}
    onPress={() => nativeBridge.showToast(tip)}
  >
    <Text style={isTitle ? styles.title : styles.text}>{text}</Text>
    {!isEmpty(tip) && <StaticIcon icon="icon/team_header_deep_color_tip" size={12} />}
  </TouchableOpacity>
);

/** Figures that everybody knows. */
const plain = ['日活增量系数', '客单价'];

function ProcessQuotaCard({ info }: { info: ProcessQuota }) {
  const { title = '', value, desc, child_info: parts = [] } = info;
  // The last of an odd number stands at the right.
  const hasGap = parts.length > 1 && parts.length % 2 === 1;
  const cells = hasGap ? [...parts.slice(0, -1), {}, ...parts.slice(-1)] : parts;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Caption isTitle text={title} tip={plain.includes(title) ? undefined : desc} />
        <Text style={styles.value}>{value}</Text>
      </View>
      <View style={styles.cells}>
        {cells.map((cell, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
          <View key={place} style={styles.cell}>
            <Text style={styles.title}>{cell.value}</Text>
            <Text style={styles.text}>{cell.title}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const line = StyleSheet.hairlineWidth;

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.white },
  content: { gap: 8, padding: 16 },
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: colors.white },
  summary: { alignItems: 'center', gap: 8, paddingVertical: 20 },
  sum: { fontSize: 32, fontWeight: 'bold', color: colors.ink },
  caption: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  text: { fontSize: 12, color: colors.grey },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, padding: 16 },
  value: { fontSize: 16, fontWeight: 'bold', color: colors.blue },
  cells: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    width: '50%',
    height: 68,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderTopWidth: line,
    borderRightWidth: line,
    borderColor: colors.line,
  },
});
