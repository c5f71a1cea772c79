import { StyleSheet, Text } from 'react-native';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { InfoPopup, type InfoPopupHandle } from '#/ui/sales/controls/InfoPopup';
import { DetailCard } from '../../blocks/facts/DetailCard';
import { LabelledRow } from '../../blocks/facts/LabelledRow';
import { teamOperations } from './operations';
import type { OrganisationDetail } from './records';

const { getOrgDetail } = callsOf(teamOperations);

type Fact = [label: string, value?: string | number, link?: { text: string; onPress: () => void }];

/** Where the user stands in the sales organisation, and the rules that hold there. */
export default class OrganisationPage extends PageBase {
  private rules: InfoPopupHandle | undefined;

  private readonly openRules = () => {
    this.rules?.open();
    this.clickTrace(salesClickIds.OrgDetail.rule);
  };

  private cards(detail: OrganisationDetail): [title: string, facts: Fact[]][] {
    const link = { text: '详细规则', onPress: this.openRules };
    return [
      ['销售管理模式', [['管理模式：', detail.saler_manage_model]]],
      [
        '销售管理规则',
        [
          ['掉落规则：', detail.drop_rule, link],
          ['库容规则：', detail.private_sea_rule],
          ['库容量：', detail.private_sea_count],
        ],
      ],
      ['业务线', [['业务线：', detail.business_line_name]]],
      ['组织类型', [['组织类型：', detail.org_type_name]]],
    ];
  }

  private readonly renderDetail = (detail: OrganisationDetail) => (
    <PageScroll contentContainerStyle={styles.cards}>
      <Text style={styles.path}>{detail.org_path_name}</Text>
      {this.cards(detail).map(([title, facts]) => {
        const known = facts.filter(([, value]) => Boolean(value));
        if (known.length === 0) return null;
        return (
          <DetailCard key={title} title={title}>
            {known.map(([label, value, link]) => (
              <LabelledRow key={label} label={label} value={value} link={link} />
            ))}
          </DetailCard>
        );
      })}
      <InfoPopup
        title="详细规则"
        onRef={popup => {
          this.rules = popup;
        }}
        renderChild={() =>
          detail.drop_rule_detail?.map(({ title, content }) => (
            <Text key={title} style={styles.rule}>
              {[title, content].filter(Boolean).join('：')}
            </Text>
          ))
        }
      />
    </PageScroll>
  );

  override render() {
    return (
      <SalesPage title="组织架构">
        <AnswerView load={getOrgDetail}>{this.renderDetail}</AnswerView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  cards: { gap: 8, paddingHorizontal: 8, paddingBottom: 34 },
  path: { minHeight: 28, paddingTop: 10, paddingHorizontal: 8, fontSize: 12, color: colors.grey },
  rule: { marginBottom: 8, fontSize: 12, lineHeight: 18, color: colors.darkGrey },
});
