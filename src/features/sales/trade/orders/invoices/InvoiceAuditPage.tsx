import { StyleSheet } from 'react-native';
import { DarkPage } from '#/features/sales/blocks/DarkPage';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { Timeline } from '#/ui/sales/Timeline';
import { invoiceOperations } from './operations';
import { type InvoiceTitle, kindOf } from './records';

const { queryInvoiceAudit } = callsOf(invoiceOperations);

const REJECTED = 3;

/** The steps of the review, the latest first. */
function stepsOf({ status, invoice_type, ...title }: InvoiceTitle) {
  const kind = `【${kindOf(invoice_type) ?? '电子票'}】`;
  const submitted = [title.submit_time_string ?? ''];
  const rejection = {
    marker: <StaticIcon icon="icon/icon_dele_r" size={20} />,
    left: [title.check_time_string ?? ''],
    right: [`审核未通过${kind}`, title.check_memo ?? ''],
  };
  return [
    ...(Number(status) === REJECTED ? [rejection] : []),
    { left: submitted, right: ['审核中'] },
    { left: submitted, right: [`已提交发票信息${kind}`] },
  ];
}

interface Params {
  companyId: Id;
}

/** How the review of a merchant's invoice title has gone. */
export default class InvoiceAuditPage extends PageBase<Params> {
  private readonly isKnown = this.checkParams(['companyId']);
  private readonly load = () => queryInvoiceAudit({ company_id: this.getParam('companyId') });

  override render() {
    return (
      <DarkPage title="发票抬头审核">
        {this.isKnown && (
          <AnswerView load={this.load}>
            {title => (
              <PageScroll contentContainerStyle={styles.steps}>
                {!Array.isArray(title) && <Timeline rows={stepsOf(title)} />}
              </PageScroll>
            )}
          </AnswerView>
        )}
      </DarkPage>
    );
  }
}

const styles = StyleSheet.create({ steps: { flexGrow: 1, padding: 16, backgroundColor: colors.white } });
