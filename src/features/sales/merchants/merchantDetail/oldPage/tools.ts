import type { PageParams } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { submitOnce } from '#/shell/common/submitOnce';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import type { MenuOption } from '#/ui/sales/Menu';
import { assignToSalesperson } from '../pageActions/assignment';
import { askFestivalState } from '../pageActions/festival';
import type { MerchantPage } from '../pageActions/MerchantPage';
import { openMall } from '../pageActions/mall';
import { addToPrivateSea, removeFromPrivateSea } from '../pageActions/privateSea';
import { openGoodsDemands, openSteward } from '../pageActions/sidePages';
import { planVisit } from '../pageActions/visitPlan';

const { StoreDetail: clicks, Tools } = salesClickIds;

interface ToolsPage extends MerchantPage {
  /** Loads the merchant's record anew. */
  reload: () => Promise<unknown>;
  clickCommon: (id: number, params?: PageParams) => void;
}

interface Tool {
  text: string;
  isShown?: boolean;
  click?: number;
  act: () => unknown;
}

/** What salespeople and their managers can do with the merchant, as entries of a menu. */
export function merchantTools(page: ToolsPage): MenuOption[] {
  const { merchant, open, reload } = page;
  const { info, companyId, isPublic } = merchant;
  const { isManager, manageModel } = sessionInfo.app;
  const isOwn = !isManager && merchant.isPrivate;
  const { is_open, tags } = info.manage_tag ?? {};

  const tools: Tool[] = [
    { text: '拜访记录', isShown: true, click: clicks.visitRecords, act: () => open('ViewVisitList') },
    {
      text: '分配销售',
      isShown: isManager && isYes(manageModel.tools?.public_assign) && isPublic,
      act: () => assignToSalesperson(page),
    },
    {
      text: '商户商城',
      isShown: isOwn,
      click: clicks.storeShop,
      act: () =>
        openMall(merchant, ({ url = '', title, isEnquiry }) => {
          if (isEnquiry) open('RNWebView', { title, webUrl: url });
          else nativeBridge.jumpToWebView(url, true, { title });
        }),
    },
    {
      text: '电话拜访记录',
      isShown: isOwn && !merchant.isVisitedInSteps,
      act: () => open('TelVisitList'),
    },
    {
      text: '服务管家',
      isShown: isOwn && isYes(info.driver_info?.company_driver_is_show),
      act: () => {
        page.clickCommon(clicks.riderAssign, { sale_id: sessionInfo.app.sales_id });
        openSteward(page);
      },
    },
    {
      text: '竞对提报',
      isShown: isOwn && !isYes(info.is_fast_quaylo_confirm),
      click: clicks.competitivePresentation,
      act: () => open('Quaylo'),
    },
    {
      text: '寻品提交',
      isShown: isOwn,
      click: Tools.findingSubmission,
      act: () => openGoodsDemands(page, 'StoreDetail'),
    },
    {
      text: '售后承诺',
      isShown: isOwn && isYes(is_open) && tags !== undefined,
      act: () => open('ViewAfterPromise'),
    },
    {
      text: '移出私海',
      isShown: isOwn && isYes(manageModel.boot_company),
      click: clicks.moveOutPrivate,
      act: () => removeFromPrivateSea(merchant),
    },
    { text: '添加私海', isShown: !isManager && isPublic, act: () => addToPrivateSea(merchant) },
    {
      text: '商品调价',
      isShown: !isManager && isYes(info.is_show_adjust),
      click: clicks.adjustPrice,
      act: () => open('ViewCapitalPoolAndHistory', { company_id: companyId }),
    },
    {
      text: '移出计划',
      isShown: !isManager && isYes(info.is_visit_plan),
      act: () => planVisit(merchant, false, reload),
    },
    {
      text: '加入计划',
      isShown: !isManager && Number(info.is_visit_plan) === 2,
      act: () => planVisit(merchant, true, reload),
    },
    {
      text: '新增社群',
      isShown: !isManager && isYes(info.is_show_hl),
      act: () => open('Association'),
    },
    { text: '春节状态', isShown: !isManager, act: () => askFestivalState(merchant) },
  ];

  return tools
    .filter(({ isShown }) => isShown)
    .map(({ text, click, act }) => ({
      text,
      onSelect: submitOnce(async () => {
        if (click) page.clickCommon(click);
        await act();
      }),
    }));
}
