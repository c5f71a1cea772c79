import { StyleSheet, Text, View } from 'react-native';
import { DarkPage } from '#/features/sales/blocks/DarkPage';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { NoDataText } from '#/ui/sales/placeholders/NoDataText';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { InvoicePlans } from './InvoicePlans';
import { invoiceOperations } from './operations';
import type { InvoiceTitle } from './records';

const { queryInvoiceAudit } = callsOf(invoiceOperations);

/** What keeps an application waiting. */
const rejected = {
  text: '审核未通过，点击查看',
  icon: 'icon/red_tips',
  color: colors.red,
  backgroundColor: '#FD615B26',
};
const waiting = {
  text: '发票信息审核中，点击查看进度',
  icon: 'icon/icon_waiting_y',
  color: colors.orange,
  backgroundColor: '#FF960026',
};
const PASSED = 2;
const REJECTED = 3;

interface Params {
  companyId: Id;
}

/** A merchant's applications for invoices, and how the review of his invoice title stands. */
export default class InvoiceListPage extends PageBase<Params> {
  private readonly isKnown = this.checkParams(['companyId']);
  private readonly companyId = this.getParam('companyId');

  private readonly loadTitle = async () => {
    const title = await queryInvoiceAudit({ company_id: this.companyId });
    return Array.isArray(title) || Object.keys(title).length === 0 ? undefined : title;
  };

  private renderBand({ status }: InvoiceTitle) {
    if (Number(status) === PASSED) return null;
    const { text, icon, color, backgroundColor } = Number(status) === REJECTED ? rejected : waiting;
    return (
      <View style={[styles.band, { backgroundColor }]}>
        <StaticIcon icon={icon} size={14} />
        <Text
          accessibilityRole="button"
          style={[styles.link, { color }]}
          onPress={() => this.goPage('InvoiceAuditMsg', { companyId: this.companyId })}
        >
          {text}
        </Text>
      </View>
    );
  }

  override render() {
    return (
      <DarkPage title="发票信息">
        {this.isKnown && (
          <AnswerView load={this.loadTitle}>
            {title =>
              title ? (
                <>
                  {this.renderBand(title)}
                  <InvoicePlans companyId={this.companyId} />
                </>
              ) : (
                <MissingTitle />
              )
            }
          </AnswerView>
        )}
      </DarkPage>
    );
  }
}

const MissingTitle = () => (
  <>
    <View style={[styles.band, { backgroundColor: rejected.backgroundColor }]}>
      <StaticIcon icon={rejected.icon} size={14} />
      <Text style={styles.notice}>
        {'商户未填写发票抬头信息,\n请在[Fenmarl商城-我的-去开票]中填写发票抬头信息'}
      </Text>
    </View>
    <NoDataText text="暂无发票信息" />
  </>
);

const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingHorizontal: 16 },
  // It is pressed with a thumb in the open: its padding belongs to it.
  link: { flex: 1, paddingVertical: 12, fontSize: 14 },
  notice: { flex: 1, paddingVertical: 12, fontSize: 12, lineHeight: 18, color: rejected.color },
});
