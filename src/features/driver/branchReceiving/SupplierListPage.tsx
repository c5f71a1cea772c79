/*
 * Lists what has been received for a task bill and offers two ways to receive more. A typed code
 * is sent from here, and its result is shown on a card over the page, while scanning has a page of
 * its own. The list is loaded on mounting, after a code was accepted and whenever the app becomes
 * active again.
 */
import { createRef } from 'react';
import { AppState } from 'react-native';
import type { Id } from '#/platform/navigation';
import { bottomHeight } from '#/platform/screen';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { announce } from '#/shell/driver/announce';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { SupplierCard, type SupplierCardRecord } from '#/shell/driver/widgets/SupplierCard';
import click, { ViewSupplierList } from '#/telemetry/driver/spms';
import { Button } from '#/ui/common/Button';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { containerOperations } from './operations';
import { askCode } from './shared/askText';
import { PassingCodeCard } from './shared/CodeCard';

const { getReceivingSupplierList, receiveByScanCode } = callsOf(containerOperations);

/** What has been received for one task bill. More is received by code, typed here or scanned. */
export default class SupplierListPage extends PageBase<{ taskbillNo?: Id }> {
  /**
   * The card is told to show a result through this ref, so the answer needs no state in the page.
   */
  private readonly result = createRef<PassingCodeCard>();
  /**
   * Used for receiving and for the scan page, with '' when the param is absent. The list is loaded
   * with the full params instead.
   */
  private readonly taskbillNo = this.getParam('taskbillNo') ?? '';

  private readonly list = new PagedList<SupplierCardRecord>({
    end: 'first answer',
    load: async () => {
      const answer = await getReceivingSupplierList(this.params);
      return answer?.verifyInfoList;
    },
  });

  override componentDidMount() {
    this.list.refresh();
    const appState = AppState.addEventListener('change', status => {
      if (status === 'active') this.list.refresh();
    });
    // Without the removal the listener would outlive the page and go on refreshing its list.
    this.untilUnmount(() => appState.remove());
  }

  private readonly typeCode = submitOnce(async () => {
    click(ViewSupplierList.clickKeyBoard);
    const codeStr = await askCode('请输入容器的13位编码');
    // An empty or missing code ends here, before anything is sent.
    if (!codeStr) return;
    try {
      const { taskbillNo } = this;
      const answer = await receiveByScanCode({ codeStr, taskbillNo });
      // Optional, because the card may be gone by the time the answer comes.
      this.result.current?.show(answer);
      announce(answer, false);
      // Reached when the call succeeded; a refused code leaves the list as it is. The reload is
      // not awaited, so submitOnce does not wait for it.
      this.list.reload();
    } catch (failure) {
      announce();
      // Passed on because this page gives the failure a signal but no message of its own.
      throw failure;
    }
  });

  private readonly scan = () => {
    click(ViewSupplierList.clickScan);
    this.goPage('ViewSupplierScan', { taskbillNo: this.taskbillNo });
  };

  override render() {
    return (
      <DriverPage title="已收货清单">
        <Text style={styles.hint}>请如实收货！如无送货单，请联系供应商进行发运！</Text>
        <DriverList
          list={this.list}
          contentContainerStyle={styles.cards}
          renderItem={({ item }) => <SupplierCard data={item} onButtonPress={this.serverJumpTo} />}
        />
        <View style={styles.bar}>
          <Button type="ghost-primary" style={styles.button} onPress={this.typeCode}>
            输入编码收货
          </Button>
          <Button type="primary" style={styles.button} onPress={this.scan}>
            扫码收货
          </Button>
        </View>
        <PassingCodeCard ref={this.result} />
      </DriverPage>
    );
  }
}

/**
 * The bar adds bottomHeight to its own padding of 12, so a bottomHeight of 34 makes 46.
 */
const styles = CStyleSheet.create({
  hint: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    fontSize: '$font_size_sm',
    color: '$supplementary_colorOne',
    backgroundColor: '#FFFBEA',
  },
  cards: { paddingTop: 12 },
  bar: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    paddingBottom: 12 + bottomHeight,
    backgroundColor: '$container_bg_color',
  },
  button: { flex: 1, height: 40 },
});
