import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { statusBarHeight } from '#/platform/screen';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { updateMessage } from '#/shell/sales/tabMessages';
import { addPageTracer } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { PageView } from '#/ui/common/layout/PageView';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { MessageCell } from '../../start/messages/shared/MessageCell';
import { UnreadBadge } from '../../start/messages/shared/UnreadBadge';
import type { Tool } from '../../start/tools/shared/records';
import { loadTools, openTool } from '../../start/tools/shared/tools';
import { clickDistrict, reportedManager } from '../districtHome/shared/clickDistrict';
import { type Todo, workbenchOperations } from './operations';
import { ToolPages } from './ToolPages';

const { getTodoCount, getTodoTaskList } = callsOf(workbenchOperations);
const clicks = salesClickIds.ViewWorkbench;

/** The only type of to-dos so far. */
const TYPE = 'task';
const SHOWN = 3;

/** A district manager's tab with what waits for him, and his tools. */
export default class WorkbenchPage extends PageBase {
  private readonly unread = new Answer(async () => {
    const unread = Number((await getTodoCount({ type: [TYPE] }))[TYPE]) || 0;
    updateMessage({ msgCount: unread, screen: 'ViewWorkbench' });
    return unread;
  });

  override componentDidMount() {
    addPageTracer(this, reportedManager());
    this.keepFresh(this.unread);
    this.unread.refresh();
  }

  private readonly loadTodos = async () =>
    (await getTodoTaskList({ curr_page: 1, page_size: 10, type: [TYPE] }))[TYPE] ?? [];

  private readonly openTodo = (todo: Todo) => {
    clickDistrict(clicks.message, { message_category: 2 });
    this.serverNavigate(todo);
  };

  private readonly openTool = (tool: Tool, index: number) => {
    clickDistrict(clicks.tool, { tool_name: tool.title, tool_position: index + 1 });
    openTool(this.props.navigation, tool, 'DISTRICT');
  };

  private readonly renderTodos = (todos: readonly Todo[]) => (
    <>
      {todos.slice(0, SHOWN).map((todo, index) => (
        <MessageCell
          // biome-ignore lint/suspicious/noArrayIndexKey: two to-dos may read alike
          key={index}
          title={todo.title}
          subTitle={todo.desc}
          date={Number(todo.time) * 1000}
          style={styles.todo}
          onPress={() => this.openTodo(todo)}
        />
      ))}
      {todos.length === 0 && <Text style={styles.none}>当前暂无待办任务</Text>}
      {todos.length > SHOWN && (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.all}
          onPress={() => this.goPage('ViewAfterSaleTaskList')}
        >
          <StaticIcon icon="icon/all_review" size={20} />
          <Text style={styles.allText}>全部任务</Text>
          <UnreadBadge badge={this.unread.value ?? 0} rightTop={false} />
          <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={12} />
        </TouchableOpacity>
      )}
    </>
  );

  override render() {
    const isUnread = Number(this.unread.value) > 0;
    return (
      <PageView>
        <View style={styles.header}>
          <View>
            <Text style={styles.title}>任务</Text>
            {isUnread && <View style={styles.dot} />}
          </View>
          <View style={styles.underline} />
        </View>
        <PageScroll contentContainerStyle={styles.body}>
          <AnswerView load={this.loadTodos}>{this.renderTodos}</AnswerView>
          <AnswerView load={loadTools}>
            {tools => tools.length > 0 && <ToolPages tools={tools} onPress={this.openTool} />}
          </AnswerView>
        </PageScroll>
      </PageView>
    );
  }
}

const styles = StyleSheet.create({
  header: {
    height: 44 + statusBarHeight,
    alignItems: 'flex-start',
    justifyContent: 'center',
    gap: 4,
    paddingTop: statusBarHeight,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.silver,
    backgroundColor: colors.white,
  },
  title: { fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: colors.ink },
  underline: { width: 20, height: 3, marginLeft: 8, borderRadius: 1.5, backgroundColor: colors.blue },
  dot: {
    position: 'absolute',
    top: 0,
    right: -8,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: colors.red,
  },
  body: { paddingHorizontal: 16, paddingBottom: 16 },
  todo: { marginTop: 12, borderLeftWidth: 4, borderLeftColor: colors.red },
  none: { paddingVertical: 40, fontSize: 14, textAlign: 'center', color: colors.lightGrey },
  all: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginTop: 12,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  allText: { flex: 1, fontSize: 14, color: colors.ink },
});
