import { FlatList, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { on } from '#/platform/events';
import { host } from '#/platform/host';
import type { ImRoom, ImRooms } from '#/platform/host/contract';
import { reportFault } from '#/shell/common/reportFault';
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

interface State {
  rooms: readonly ImRoom[];
}

/** The tab with the kinds of messages, and a salesperson's chats with merchants. */
export default class MessageTabPage extends PageBase<object, State> {
  override state: State = { rooms: [] };

  private readonly chats = !sessionInfo.app.isManager && hasChat();

  override componentDidMount() {
    this.whenShown(this.refresh);
    if (this.chats) this.untilUnmount(on('IM_NEW_MESSAGE', this.showChats));
  }

  private readonly refresh = async () => {
    try {
      // The chats show also when the service can't count its messages.
      await unreadMessages.count().catch(reportFault);
      if (sessionInfo.app.isManager) showBadgeValueAtTab(unreadMessages.total);
      else if (this.chats) this.showChats(await host.im.rooms());
    } catch (failure) {
      reportFault(failure);
    }
  };

  private readonly showChats = (chats: Partial<ImRooms>) => {
    const rooms = chats.param?.dataList;
    if (rooms) this.setState({ rooms });
    showUnreadWithChats(chats);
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
        <FlatList
          data={this.state.rooms}
          keyExtractor={({ groupid }, index) => groupid || String(index)}
          renderItem={({ item }) => <ChatRow room={item} />}
        />
      </PageView>
    );
  }
}

const styles = StyleSheet.create({
  categories: { height: 100, flexDirection: 'row', marginBottom: 12, backgroundColor: colors.white },
  category: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', top: -4, left: 26 },
  title: { marginTop: 8, fontSize: 14, color: colors.ink },
});
