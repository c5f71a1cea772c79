import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { NavigationBar } from '#/ui/common/layout/NavigationBar';
import { PageView } from '#/ui/common/layout/PageView';
import { colors } from '#/ui/common/theme/colors';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { type HomeTool, HomeTools } from '../../blocks/home/HomeTools';
import { runJump } from '../../blocks/home/runJump';
import { namedCards } from '../../blocks/home/TemplateCards';
import { homeCardOperations } from '../home/shared/operations';

const { coreDashBoard } = callsOf(homeCardOperations);

/** Every shortcut that the tools card of the home page has some of. */
export default class AllToolsPage extends PageBase {
  private readonly load = async () => {
    const cards = namedCards(await coreDashBoard({ card: 'index_tools' }));
    return (cards.find(({ cardId }) => cardId === 'index_tools')?.data as HomeTool[] | undefined) ?? [];
  };

  private readonly press = (tool: HomeTool, index: number) => {
    this.clickTrace(salesClickIds.NewTools.toolItem, { button_name: tool.name, button_num: index }, true);
    runJump(this.props.navigation, tool, { tabs: true });
  };

  override render() {
    return (
      <PageView>
        <NavigationBar title="实用工具" wrapper={{ borderBottomWidth: 0 }} />
        <PageScroll style={{ backgroundColor: colors.white }}>
          <AnswerView load={this.load}>
            {tools =>
              tools.length > 0 ? (
                <HomeTools tools={tools} onPress={this.press} />
              ) : (
                <EmptyPlaceholder tip="暂无工具" />
              )
            }
          </AnswerView>
        </PageScroll>
      </PageView>
    );
  }
}
