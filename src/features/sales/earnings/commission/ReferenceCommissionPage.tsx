/*
 * Shows a reference amount for the commission with the figures behind it, and explains in a popup
 * how they are worked out. One answer, requested on mount, feeds the figures through render; until
 * it holds a record they appear as placeholders. The explanations are fixed texts in rules: a tap
 * puts the chosen rule into the state and then opens the one popup that they share. Where a rule
 * has details, the popup also links to a web page.
 */
import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { handleFloat } from '#/platform/numbers';
import { bottomHeight } from '#/platform/screen';
import { Answer } from '#/shell/common/Answer';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { PageScroll } from '#/shell/common/PageScroll';
import { CRM_MOBILE } from '#/shell/sales/environment';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { blueGradient } from '#/ui/common/theme/palette';
import { InfoPopup, type InfoPopupHandle } from '#/ui/sales/controls/InfoPopup';
import { IconButton } from '#/ui/sales/IconButton';
import { NavigationBarFrame } from '#/ui/sales/titleBars/NavigationBarFrame';
import { commissionOperations } from './operations';
import type { ReferenceCommission } from './records';

const { getCommissionByBd } = callsOf(commissionOperations);

/**
 * The text of a line serves as its React key in the popup, so two lines of one rule must not have
 * the same text.
 */
interface Rule {
  title: string;
  /** Lines with what they explain. */
  lines: readonly (readonly [name: string, text: string])[];
  hasDetails: boolean;
}

const rules = {
  commission: { title: '佣金规则', lines: [['', '佣金=回款提佣*牌级增长系数']], hasDetails: true },
  payments: { title: '回款提佣', lines: [['', '回款提佣=品类回款*提点*商户等级系数']], hasDetails: false },
  growth: {
    title: '牌级增长系数',
    lines: [
      ['牌级日活:', '核心商户满足门槛的日活数'],
      ['牌级增长系数:', '当月较上月牌级日活增长对应的系数，详情请查看详细规则'],
    ],
    hasDetails: true,
  },
} satisfies Record<string, Rule>;

interface State {
  rule: Rule;
}

/**
 * Undefined alone turns into a dash. Zero is an amount like another and goes through handleFloat.
 */
const money = (amount: number | string | undefined) =>
  amount === undefined ? '-' : handleFloat(amount, 2, true);

interface FigureProps {
  name: string;
  value: string | number;
  /** A figure that others make up explains itself. */
  onExplain?: () => void;
}

/**
 * The presence of onExplain decides three things at once: the bold name, the button beside it and
 * the large orange value.
 */
const Figure = ({ name, value, onExplain }: FigureProps) => (
  <View style={styles.figure}>
    <Text style={[styles.name, onExplain && styles.bold]}>{name}</Text>
    {onExplain && <IconButton label={`${name}说明`} icon="icon/icon_dec" size={14} onPress={onExplain} />}
    <Text style={[styles.value, onExplain && styles.main]}>{value}</Text>
  </View>
);

/** What the commission of this period may come to, and what makes it up. */
export default class ReferenceCommissionPage extends PageBase<object, State> {
  override state: State = { rule: rules.commission };

  /**
   * Handed over by InfoPopup through onRef; until then explain and openRules skip their calls on
   * it.
   */
  private popup?: InfoPopupHandle;
  /** A day without new figures leaves the last ones. */
  private readonly commission: Answer<ReferenceCommission | undefined> = new Answer(
    async () => (await getCommissionByBd()).at(0) ?? this.commission.value,
  );

  /**
   * The loader falls back on this.commission itself, so it may run only after that field is
   * assigned, as it is by now. An empty list keeps the value already held; if there was none, it
   * stays undefined and the amounts show as dashes.
   */
  override componentDidMount() {
    this.keepFresh(this.commission);
    this.commission.refresh();
  }

  /**
   * Opening waits for the callback of setState, when the new rule has been rendered. Opened
   * earlier, the popup could show the text of the rule explained before.
   */
  private readonly explain = (rule: Rule) => this.setState({ rule }, () => this.popup?.open());

  /**
   * Closes the popup first, so that it is not left open on this page behind the web page.
   */
  private readonly openRules = () => {
    this.popup?.close();
    this.goPage('RNWebView', { title: '佣金规则', webUrl: `${CRM_MOBILE}/knowledges/723` });
  };

  override render() {
    // The empty default lets the figures be read without checks before the first answer. refresh
    // is taken off the answer and passed on as onRetry, so it has to work without its receiver.
    // The failure row needs both flags: when a later request fails, figures already known stay on
    // show without it.
    const { value: figures = {}, hasFailed, isKnown, refresh } = this.commission;
    const { rule } = this.state;
    return (
      <View style={styles.page}>
        <ImageBackground source={blueGradient} resizeMode="stretch">
          <NavigationBarFrame>{null}</NavigationBarFrame>
          <Text style={styles.amount}>{money(figures.salary_money)}</Text>
          <Text style={styles.caption}>当前参考佣金(元）</Text>
          <View style={styles.band}>
            <Text style={styles.small}>{`计算周期:${figures.commission_days ?? '...'}`}</Text>
            <TouchableOpacity
              accessibilityRole="button"
              hitSlop={12}
              onPress={() => this.explain(rules.commission)}
            >
              <Text style={[styles.small, styles.link]}>如何计算佣金?</Text>
            </TouchableOpacity>
          </View>
        </ImageBackground>
        <PageScroll contentContainerStyle={styles.blocks}>
          {hasFailed && !isKnown && <LoadFailure height={44} onRetry={refresh} />}
          <View style={styles.block}>
            <Figure
              name="回款提佣(元)"
              value={money(figures.pre_money)}
              onExplain={() => this.explain(rules.payments)}
            />
            <Figure name="当月回款(元)" value={money(figures.rec_money)} />
          </View>
          <View style={styles.block}>
            <Figure
              name="牌级增长系数"
              value={money(figures.protect_ration)}
              onExplain={() => this.explain(rules.growth)}
            />
            <Figure name="当月牌级日活" value={figures.core_alive_threshold_count_1 ?? '-'} />
            <Figure name="上月牌级日活" value={figures.core_alive_threshold_count_2 ?? '-'} />
          </View>
        </PageScroll>
        <Text style={styles.footnote}>以上佣金仅供参考，最终以HR实际下发金额为准</Text>
        <InfoPopup
          title={rule.title}
          renderChild={() =>
            rule.lines.map(([name, text]) => (
              <Text key={text} style={styles.line}>
                <Text style={styles.bold}>{name}</Text>
                {text}
              </Text>
            ))
          }
          rightLink={rule.hasDetails ? { text: '查看详细规则', goPage: this.openRules } : undefined}
          onRef={popup => {
            this.popup = popup;
          }}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  amount: { marginTop: 8, fontSize: 36, fontWeight: 'bold', textAlign: 'center', color: colors.white },
  caption: { marginTop: 4, marginBottom: 24, fontSize: 12, textAlign: 'center', color: colors.white },
  band: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 10,
    paddingHorizontal: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.1)',
  },
  small: { fontSize: 12, color: colors.white },
  link: { textDecorationLine: 'underline' },
  blocks: { gap: 12, paddingVertical: 12 },
  block: { paddingHorizontal: 16, backgroundColor: colors.white },
  figure: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { fontSize: 14, color: colors.ink },
  bold: { fontWeight: 'bold' },
  value: { flex: 1, fontSize: 14, textAlign: 'right', color: colors.ink },
  main: { fontSize: 22, fontWeight: 'bold', color: colors.orange },
  line: { marginBottom: 8, fontSize: 14, lineHeight: 20, color: colors.darkGrey },
  footnote: {
    paddingTop: 16,
    paddingBottom: 16 + bottomHeight,
    fontSize: 12,
    textAlign: 'center',
    color: colors.grey,
  },
});
