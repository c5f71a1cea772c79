import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { BottomButtons } from '#/shell/driver/widgets/BottomButtons';
import { type NavigationButton, NavigationIconView } from '#/shell/driver/widgets/NavigationIconView';
import { ServerCard } from '#/shell/driver/widgets/ServerCard';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import click, { ViewMainCheckContainerList } from '#/telemetry/driver/spms';
import { CStyleSheet, TouchableOpacity } from '#/ui/common/primitives';
import { ContainerHeader } from './ContainerHeader';
import { confirmCompleted } from './confirmCompleted';
import { warehouseCheckOperations } from './operations';
import type { CheckCentreAnswer, CheckContainer } from './records';

const { mainCheckGetStatisticsInfo, mainCheckGetQrCode } = callsOf(warehouseCheckOperations);

/** What the driver has to check at the warehouse today, and the button that closes the check. */
export default class CheckCentrePage extends PageBase {
  private readonly list = new PagedList<CheckContainer, undefined, CheckCentreAnswer>({
    end: 'first answer',
    load: async () => {
      const answer = await mainCheckGetStatisticsInfo(this.params);
      return { rows: answer?.infoList, rest: answer };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly complete = submitOnce(() =>
    confirmCompleted({
      params: this.params,
      onDone: this.list.reload,
    }),
  );

  private readonly showQrCode = submitOnce(async (content: object) => {
    const answer = await mainCheckGetQrCode({ ...this.params, ...content });
    this.serverJumpTo({ actionType: 'qrcode', actionContent: answer?.content });
  });

  private readonly onTitleButton = (button: NavigationButton) => {
    if (button.actionType === 'qrcode') {
      click(ViewMainCheckContainerList.clickQRCore);
      this.showQrCode(button.actionContent);
      return;
    }
    if (button.type === 'truckLoad') click(ViewMainCheckContainerList.clickTruckLoad);
    this.serverJumpTo(button);
  };

  private readonly onBottomButton = (button: ServerButton) => {
    if (button.actionType === 'allCheck') this.complete();
    else this.serverJumpTo(button);
  };

  override render() {
    const { rest = { titleName: '核货中心' } } = this.list;
    const { titleName, navigationButtons, handleButtons }: CheckCentreAnswer = rest;
    return (
      <DriverPage
        title={titleName}
        right={<NavigationIconView data={navigationButtons} onPress={this.onTitleButton} />}
      >
        <DriverList
          list={this.list}
          contentContainerStyle={styles.cards}
          renderItem={({ item }) => (
            <TouchableOpacity activeOpacity={0.9} onPress={() => this.serverJumpTo(item)}>
              <ServerCard
                data={item}
                header={item.header && <ContainerHeader data={item.header} />}
                showType="horizontal"
                onButtonPress={this.serverJumpTo}
              />
            </TouchableOpacity>
          )}
        />
        <BottomButtons buttons={handleButtons} onPress={this.onBottomButton} />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  cards: { paddingVertical: 12 },
});
