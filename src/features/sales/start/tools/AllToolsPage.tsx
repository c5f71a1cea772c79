import { LoadFailure } from '#/shell/common/LoadFailure';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { NavigationBar } from '#/ui/common/layout/NavigationBar';
import { PageView } from '#/ui/common/layout/PageView';
import { RefreshControl, ScrollView } from '#/ui/common/primitives';
import { type HomeTool, HomeTools } from '../../blocks/home/HomeTools';
import { runJump } from '../../blocks/home/runJump';
import { namedCards } from '../../blocks/home/TemplateCards';
import { homeCardOperations } from '../home/shared/operations';

const { coreDashBoard } = callsOf(homeCardOperations);

interface State {
  tools?: readonly HomeTool[];
  hasFailed?: boolean;
}

/** Every shortcut that the tools card of the home page has some of. */
export default class AllToolsPage extends PageBase<object, State> {
  override state: State = {};

  override componentDidMount() {
    this.load();
  }

  private readonly load = async () => {
    try {
      const [card] = namedCards(await coreDashBoard({ card: 'index_tools' })).filter(
        ({ cardId }) => cardId === 'index_tools',
      );
      this.setState({ tools: (card?.data as HomeTool[]) ?? [], hasFailed: false });
    } catch (failure) {
      reportFault(failure);
      this.setState({ hasFailed: true });
    }
  };

  private readonly press = (tool: HomeTool, index: number) => {
    this.clickTrace(salesClickIds.NewTools.toolItem, { button_name: tool.name, button_num: index }, true);
    runJump(this.props.navigation, tool, { tabs: true });
  };

  override render() {
    const { tools, hasFailed } = this.state;
    return (
      <PageView>
        <NavigationBar
          title="实用工具"
          wrapper={{ borderBottomWidth: 0 }}
          onPressLeft={() => this.goBack()}
        />
        <ScrollView refreshControl={<RefreshControl refreshing={false} onRefresh={this.load} />}>
          {tools && <HomeTools tools={tools} onPress={this.press} />}
          {!tools && hasFailed && <LoadFailure onRetry={this.load} />}
        </ScrollView>
      </PageView>
    );
  }
}
