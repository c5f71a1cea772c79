import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { statusBarHeight } from '#/platform/screen';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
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
import { countTodos, todoTabs } from './shared/countTodos';
import { ToolPages } from './ToolPages';
import { WorkbenchTabs } from './WorkbenchTabs';

const { getTodoTaskList } = callsOf(workbenchOperations);
const clicks = salesClickIds.ViewWorkbench;

const SHOWN = 3;

/** A district manager's tab with what waits for him, and his tools. */
export default class WorkbenchPage extends PageBase {
  private readonly unread = new Answer(() => countTodos());

  /** Those of the open tab. */
  private readonly todos = new Answer<Todo[], number>(async tab => {
    const { type } = todoTabs[tab];
    return (await getTodoTaskList({ curr_page: 1, page_size: 10, type: [type] }))[type] ?? [];
  });

  override componentDidMount() {
    addPageTracer(this, reportedManager());
    this.keepFresh(this.unread);
    this.unread.refresh();
    this.todos.show(0);
  }

  private get tab() {
    return todoTabs[this.todos.asked ?? 0];
  }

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
      {todos.length === 0 && <Text style={styles.none}>{`当前暂无待办${this.tab.name}`}</Text>}
      {todos.length > SHOWN && (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.all}
          onPress={() => this.goPage('ViewAfterSaleTaskList')}
        >
          <StaticIcon icon="icon/all_review" size={20} />
          <Text style={styles.allText}>{`全部${this.tab.name}`}</Text>
          <UnreadBadge badge={this.unread.value?.[this.todos.asked ?? 0]} rightTop={false} />
          <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={12} />
        </TouchableOpacity>
      )}
    </>
  );

  override render() {
    return (
      <PageView>
        <WorkbenchTabs
          tabs={todoTabs.map(({ name }, index) => ({ name, badge: this.unread.value?.[index] }))}
          activeIndex={this.todos.asked ?? 0}
          style={styles.header}
          onPressTab={this.todos.show}
        />
        <PageScroll contentContainerStyle={styles.body}>
          <AnswerView answer={this.todos}>{this.renderTodos}</AnswerView>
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
    paddingTop: statusBarHeight,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.silver,
    backgroundColor: colors.white,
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
