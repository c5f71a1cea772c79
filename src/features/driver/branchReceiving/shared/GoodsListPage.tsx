import type { PageParams } from '#/platform/navigation';
import { PressWeight } from '#/platform/takingPresses';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { jumpAndLeave } from '#/shell/driver/jumpTo';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { devicePosition, type LocatedRequest, listPosition } from '#/shell/driver/position';
import { showCommitStockOut } from '#/shell/driver/quantity/dialogs';
import { BottomButtons } from '#/shell/driver/widgets/BottomButtons';
import { CheckGoodsCard, type CheckGoodsCardProps } from '#/shell/driver/widgets/CheckGoodsCard';
import type { GoodsCardRecord } from '#/shell/driver/widgets/CheckGoodsView';
import { ServerFigures } from '#/shell/driver/widgets/ServerFigures';
import type {
  ServerActionFields,
  ServerButton,
  ServerButtonGrid,
  ServerQuota,
} from '#/shell/driver/widgets/serverRecords';
import click, { ViewInspectionGoodList } from '#/telemetry/driver/spms';
import { confirm } from '#/ui/common/popups/confirm';
import { CStyleSheet, View } from '#/ui/common/primitives';
import { limitsOf, type QuantityLimits } from './limits';
import type { LackReport, LineContent, Receipt } from './requests';

export interface GoodsListAnswer {
  titleName?: string;
  quotas?: { data?: ServerQuota[] };
  handleButtons?: ServerButtonGrid;
  goodsList?: GoodsCardRecord[];
}

type Call<Request, Answer = unknown> = (request: Request) => Promise<Answer | undefined>;

export interface GoodsCalls {
  load: Call<LocatedRequest, GoodsListAnswer>;
  reportLack: Call<LackReport, ServerActionFields>;
  withdrawLack: Call<LackReport, ServerActionFields>;
  receiveLine: Call<LocatedRequest & Receipt>;
  /** Not every service takes a part of a line. */
  receivePart?: Call<Receipt>;
  receiveAll: Call<LocatedRequest, ServerActionFields>;
}

const receipt = (content: LineContent, checkNum: number | undefined): Receipt => {
  const { checkOpNo, taskbillNo, waybillNos, receiveType, itemType, checkType } = content;
  return {
    checkOpNo,
    taskbillNo,
    waybillNos,
    checkNum,
    receiveType,
    itemType: itemType || 0,
    checkType: checkType || 0,
  };
};

const LACK_WARNING = '请确认报缺数量，报缺完成后不可修改，也建议拍照或者录视频留好报缺凭证供后续核对';

/** The goods of one delivery, which the driver receives line by line or at once, and of which he reports what lacks. */
export abstract class GoodsListPage<Params extends object = PageParams> extends PageBase<Params> {
  abstract readonly calls: GoodsCalls;
  readonly cardLook: Partial<CheckGoodsCardProps> = {};

  protected readonly list = new PagedList<GoodsCardRecord, undefined, GoodsListAnswer>({
    end: 'first answer',
    load: async ({ isAsked }) => {
      const answer = await this.calls.load({ ...this.params, ...(await listPosition(isAsked)) });
      return { rows: answer?.goodsList, rest: answer };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  protected async request<Content extends object>(content: Content) {
    return { ...this.params, ...content, ...(await devicePosition()) };
  }

  private async reportLack(content: object, checkNum: number) {
    const { reportLack, withdrawLack } = this.calls;
    const report = checkNum === 0 ? withdrawLack : reportLack;
    const next = await report({ ...(await this.request(content)), checkNum });
    this.serverJumpTo(next);
    this.list.reload();
  }

  /** The driver goes on with the next line while the list loads again. */
  private noteReceived(line: GoodsCardRecord) {
    this.list.replace(line, { ...line, buttons: undefined });
    this.list.renew();
  }

  private askQuantity({ header }: GoodsCardRecord, content: QuantityLimits, question: string) {
    return showCommitStockOut({
      title: header?.name,
      subTitle: header?.countText,
      thirdTitle: question,
      ...limitsOf(content),
    });
  }

  private readonly lineSteps: Record<string, (content: LineContent, line: GoodsCardRecord) => Promise<void>> =
    {
      lack: async (content, line) => {
        click(ViewInspectionGoodList.clickLack);
        const quantity = await this.askQuantity(line, content, '请输入缺少的数量');
        if (quantity === undefined) return;
        const question = `缺少数量：${quantity}\n${LACK_WARNING}`;
        if (!(await confirm(question, { title: '温馨提示' }))) return;
        await this.reportLack(content, quantity);
      },
      unLack: async content => {
        click(ViewInspectionGoodList.clickUnLack);
        await this.reportLack(content, 0);
      },
      allDelivery: async (content, line) => {
        await this.calls.receiveLine(await this.request(receipt(content, content.maxNum)));
        nativeBridge.showToast('收货成功');
        this.noteReceived(line);
      },
      partDelivery: async (content, line) => {
        const quantity = await this.askQuantity(line, content, '请输入此次收货的数量');
        if (quantity === undefined) return;
        await this.calls.receivePart?.(receipt(content, quantity));
        nativeBridge.showToast('部分收货成功');
        this.noteReceived(line);
      },
    };

  private readonly runLineStep = submitOnce(
    ({ actionType = '', actionContent = {} }: ServerButton, line: GoodsCardRecord) =>
      this.lineSteps[actionType](actionContent, line),
  );

  private readonly onLineButton = (button: ServerButton, line: GoodsCardRecord) => {
    if (button.actionType && button.actionType in this.lineSteps) this.runLineStep(button, line);
    else this.serverJumpTo(button);
  };

  /** Sends the driver back with his success. */
  protected async receiveAll(content: object) {
    this.finish(await this.calls.receiveAll(await this.request(content)));
  }

  protected finish(next: ServerActionFields | undefined) {
    nativeBridge.showToast('全部收货成功');
    // Who has gone on himself isn't led elsewhere.
    if (this.props.navigation.isOpen()) jumpAndLeave(next, this.finishPage);
  }

  private readonly confirmAll = submitOnce(async (content: object) => {
    if (await confirm('是否确认全部收货', { title: '' })) await this.receiveAll(content);
  });

  private readonly onBottomButton = (button: ServerButton) => {
    if (button.actionType === 'receiverAllGoods') this.confirmAll(button.actionContent);
    else this.serverJumpTo(button);
  };

  override render() {
    const { titleName, quotas, handleButtons } = this.list.rest ?? {};
    return (
      <DriverPage title={titleName}>
        <PressWeight value="final">
          <DriverList
            list={this.list}
            contentContainerStyle={styles.cards}
            ListHeaderComponent={
              <View style={styles.figures}>
                <ServerFigures quotas={quotas} />
              </View>
            }
            renderItem={({ item }) => (
              <CheckGoodsCard {...this.cardLook} goodsData={item} buttonClick={this.onLineButton} />
            )}
          />
        </PressWeight>
        <BottomButtons buttons={handleButtons} onPress={this.onBottomButton} />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  cards: { paddingBottom: 12 },
  figures: { marginBottom: 12, backgroundColor: '$container_bg_color' },
});
