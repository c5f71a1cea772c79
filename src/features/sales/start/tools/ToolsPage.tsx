import { View } from 'react-native';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { reportFault } from '#/shell/common/reportFault';
import { ENV_NAME } from '#/shell/sales/environment';
import { parseServerLink } from '#/shell/sales/openPage';
import { PageBase } from '#/shell/sales/PageBase';
import { syncConfig } from '#/shell/sales/userConfig';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { NavigationBar } from '#/ui/common/layout/NavigationBar';
import { PageView } from '#/ui/common/layout/PageView';
import { Tools as ToolGrid } from '#/ui/sales/cards/Tools';
import { DottedLine } from '#/ui/sales/placeholders/DottedLine';
import { getImageUrl } from '#/ui/sales/StaticIcon';
import type { Tool } from './shared/records';
import { isWebTool, loadTools, openTool } from './shared/tools';

const clicks = salesClickIds.Tools;

/** What a press reports, by the tool's route or, for pages of the web, its title; `true` also tells about the phone. */
const toolClicks: Record<string, [id: number, withRisk?: true] | undefined> = {
  ViewVisitRecord: [clicks.visit],
  AccompanyList: [clicks.accompanyingVisits],
  ManagerCoupon: [clicks.coupon],
  CheckList: [clicks.verificationRecords],
  PromiseDoc: [clicks.letterOfCredit],
  ViewKnowledge: [clicks.knowledgeBase],
  ViewPriceList: [clicks.priceAdjustmentRecord],
  PublicCompany: [clicks.publicDistribution],
  ViewClientThread: [clicks.customerLeads],
  DemandCommodityNew: [clicks.findingSubmission],
  ViewCommodityArea: [clicks.commodityZone],
  MyCheck: [clicks.myReview],
  Pellow: [clicks.pellow],
  ViewTodayVisit: [clicks.visitPlan],
  ViewDeliverList: [clicks.distributionToday, true],
  ViewPriceCheckRecordList: [clicks.priceReview],
  ViewManagerViolationRecords: [clicks.managerViolation],
  ViewRevelation: [clicks.revelation],
  ViewServiceList: [clicks.afterSaleList],
};

/** The tab with shortcuts to other pages and to tools of the web; the service decides who has which. */
export default class ToolsPage extends PageBase {
  private readonly open = (tool: Tool) => {
    const name = isWebTool(tool) ? tool.title : parseServerLink(tool.clickUrl).routeName;
    const [id, withRisk] = toolClicks[name ?? ''] ?? [];
    if (id) this.clickTrace(id, {}, withRisk);
    openTool(this.props.navigation, tool);
  };

  /** Shortcuts for who works on the app. */
  private readonly developerTools = [
    { title: '切换岗位', icon: 'icon/switch_position', action: () => this.goPage('ChooseOrg') },
    { title: '刷新配置', icon: 'icon/new/icon_refresh', action: () => void syncConfig().catch(reportFault) },
  ];

  override render() {
    return (
      <PageView>
        <NavigationBar title="工具箱" showLeft={false} />
        <PageScroll>
          <AnswerView load={loadTools}>
            {tools =>
              tools.length > 0 && (
                <ToolGrid
                  columns={3}
                  data={tools.map(tool => ({ tool, image: tool.imgUrl, text: tool.title }))}
                  showWithoutValueText={index => Boolean(tools[index].showRedDot)}
                  onPress={({ tool }) => this.open(tool)}
                />
              )
            }
          </AnswerView>
          {ENV_NAME !== 'production' && (
            <View>
              <DottedLine />
              <ToolGrid
                columns={3}
                data={this.developerTools.map(({ title, icon, action }) => ({
                  action,
                  image: getImageUrl(icon),
                  text: title,
                }))}
                onPress={({ action }) => action()}
              />
            </View>
          )}
        </PageScroll>
      </PageView>
    );
  }
}
