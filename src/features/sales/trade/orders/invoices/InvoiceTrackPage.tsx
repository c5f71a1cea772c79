/*
 * Shows who carries the letter with a paper invoice, how it stands and the steps it has taken. The
 * loader answers with an empty track when there is no number to ask for, so the view has one shape
 * to draw in both cases. It relies on the latest step standing first: that step gives the status
 * above and carries the marker in the timeline.
 */
import { StyleSheet, View } from 'react-native';
import { DarkPage } from '#/features/sales/blocks/DarkPage';
import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { Facts } from '#/features/sales/blocks/facts/Facts';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { Timeline } from '#/ui/sales/Timeline';
import { invoiceOperations } from './operations';
import type { InvoiceTrack } from './records';

const { getInvoiceExpress } = callsOf(invoiceOperations);

/** Of an invoice that was given a letter without a number. */
const NO_NUMBER = -1;

interface Params {
  companyId: Id;
  id: Id;
  /**
   * The value -1, as a number or as text, says that the letter has no number.
   */
  deliveryNumber: string | number;
}

/** How far the letter with a paper invoice has come. */
export default class InvoiceTrackPage extends PageBase<Params> {
  /**
   * The view that loads isn't mounted unless this holds, so load can count on all three values.
   */
  private readonly isKnown = this.checkParams(['companyId', 'id', 'deliveryNumber']);

  private readonly load = async (): Promise<InvoiceTrack> => {
    const [company_id, id, delivery_number] = this.getParam(['companyId', 'id', 'deliveryNumber']);
    // The number may come as text, so it is converted before it is compared: '-1' becomes -1 and
    // skips the request. A number with letters in it becomes NaN, which differs from -1, and is
    // asked for as it stands.
    if (Number(delivery_number) !== NO_NUMBER) {
      const { track = {} } = await getInvoiceExpress({ company_id, id, delivery_number });
      return track;
    }
    nativeBridge.showToast('物流信息为空');
    // With an empty track the defaults in render apply: no carrier, no status and a timeline
    // without rows.
    return {};
  };

  override render() {
    return (
      <DarkPage title="发票轨迹">
        {this.isKnown && (
          <AnswerView load={this.load}>
            {({ detail = [], delivery_company }) => (
              <PageScroll contentContainerStyle={styles.page}>
                <DetailCard>
                  <Facts
                    facts={[
                      ['承运来源:', delivery_company],
                      ['订单状态:', detail[0]?.scantype],
                    ]}
                  />
                </DetailCard>
                <View style={styles.track}>
                  <Timeline
                    rows={detail.map(({ time = '', scantype = '', memo = '' }, index) => ({
                      marker: index === 0 ? <StaticIcon icon="icon/icon_dan_p" size={20} /> : undefined,
                      left: [time],
                      right: [scantype, memo],
                    }))}
                  />
                </View>
              </PageScroll>
            )}
          </AnswerView>
        )}
      </DarkPage>
    );
  }
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: colors.white },
  track: { padding: 16 },
});
