import { autorun } from 'mobx';
import { FlatList, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { on } from '#/platform/events';
import { host } from '#/platform/host';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { hasChat } from '#/shell/sales/chat/chat';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { CountBadge } from '#/ui/common/display/CountBadge';
import { NavigationBar } from '#/ui/common/layout/NavigationBar';
import { PageView } from '#/ui/common/layout/PageView';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { ChatRow } from './ChatRow';
import { categories } from './categories';
import { showBadgeValueAtTab, showUnreadWithChats, unreadMessages } from './shared/unreadMessages';

/** The tab with the kinds of messages, and a salesperson's chats with merchants. */
export default class MessageTabPage extends PageBase {
  private readonly hasChats = !sessionInfo.app.isManager && hasChat();
  private readonly chats = new Answer(() => host.im.rooms());
  private readonly unread = new Answer(() => unreadMessages.count());

  override componentDidMount() {
    this.keepFresh(this.unread);
    this.unread.refresh();
    if (this.hasChats) {
      this.chats.refresh();
      this.untilUnmount(on('IM_NEW_MESSAGE', rooms => rooms.param?.dataList && this.chats.replace(rooms)));
    }
    this.untilUnmount(autorun(this.showUnread));
  }

  private readonly showUnread = () => {
    if (sessionInfo.app.isManager) showBadgeValueAtTab(unreadMessages.total);
    else if (this.hasChats && !this.chats.isLoading) showUnreadWithChats(this.chats.value ?? {});
  };

  private readonly open = (index: number) => {
    this.clickTrace(salesClickIds.Message.message, { message_category: categories[index].title });
    this.goPage('MsgList', { selectIndex: index });
  };

  override render() {
    return (
      <PageView>
        <NavigationBar title="消息" showLeft={false} />
        <View style={styles.categories}>
          {categories.map(({ title, icon }, index) => (
            <TouchableOpacity
              key={title}
              accessibilityRole="button"
              style={styles.category}
              onPress={() => this.open(index)}
            >
              <View>
                <StaticIcon icon={icon} size={36} />
                <CountBadge value={unreadMessages.counts[index]} style={styles.badge} />
              </View>
              <Text style={styles.title}>{`${title}消息`}</Text>
            </TouchableOpacity>
          ))}
        </View>
        {this.hasChats && (
          <AnswerView answer={this.chats}>
            {({ param }) => (
              <FlatList
                data={param?.dataList}
                keyExtractor={({ groupid }, index) => groupid || String(index)}
                renderItem={({ item }) => <ChatRow room={item} />}
              />
            )}
          </AnswerView>
        )}
      </PageView>
    );
  }
}

const styles = StyleSheet.create({
  categories: { height: 100, flexDirection: 'row', marginBottom: 12, backgroundColor: colors.white },
  category: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', top: 0, left: 28 },
  title: { marginTop: 8, fontSize: 14, color: colors.ink },
});
