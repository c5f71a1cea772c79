import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { updateMessage } from '#/shell/sales/tabMessages';
import { NavigationBar } from '#/ui/common/layout/NavigationBar';
import { PageView } from '#/ui/common/layout/PageView';
import { colors } from '#/ui/common/theme/colors';
import { Separate } from '#/ui/sales/district/Separate';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { type Message, messageOperations } from './operations';
import { MessageCell } from './shared/MessageCell';
import { UnreadBadge } from './shared/UnreadBadge';

const { messageGetListByUserId, messageGetUnReadCount } = callsOf(messageOperations);

const kinds = [
  { category: '3', title: '公告通知', icon: 'icon/announcement' },
  { category: '2', title: '通知消息', icon: 'icon/notice' },
  { category: '1', title: '待办消息', icon: 'icon/pending_message' },
];

interface State {
  /** By their categories. */
  latest: Record<string, Message | undefined>;
  unread: Record<string, number | undefined>;
}

/** A district manager's tab with the kinds of messages, each with the latest one. */
export default class DistrictMessagePage extends PageBase<object, State> {
  override state: State = { latest: {}, unread: {} };

  override componentDidMount() {
    this.whenShown(() => {
      this.loadLatest().catch(reportFault);
      this.count().catch(reportFault);
    });
  }

  private async loadLatest() {
    const since = Date.now() / 1000;
    const load = async ({ category }: (typeof kinds)[number]) => {
      const { msg_list = [] } = await messageGetListByUserId(
        { size: 1, since, category },
        { showLoading: false },
      );
      return msg_list.length > 0 ? [[category, msg_list[0].content?.[0]]] : [];
    };
    const found = Object.fromEntries((await Promise.all(kinds.map(load))).flat());
    // A kind without an answer keeps the message it had.
    this.setState(({ latest }) => ({ latest: { ...latest, ...found } }));
  }

  private async count() {
    const { items = [] } = await messageGetUnReadCount();
    const counts = kinds.map(({ category }) => {
      const item = items.find(counted => String(counted.category) === category);
      return [category, Number(item?.count) || 0] as const;
    });
    this.setState({ unread: Object.fromEntries(counts) });
    const msgCount = counts.reduce((sum, [, count]) => sum + count, 0);
    updateMessage({ msgCount, screen: 'ViewDistrictMessage' });
  }

  override render() {
    const { latest, unread } = this.state;
    return (
      <PageView style={styles.page}>
        <NavigationBar title="消息" showLeft={false} />
        <ScrollView>
          {kinds.map(({ category, title, icon }, index) => (
            <Fragment key={category}>
              {index > 0 && <Separate spacing={16} />}
              <MessageCell
                icon={
                  <View>
                    <StaticIcon icon={icon} size={44} />
                    <UnreadBadge badge={unread[category]} />
                  </View>
                }
                title={title}
                subTitle={latest[category]?.title ?? '暂无任何消息'}
                date={Number(latest[category]?.timestamp) * 1000}
                onPress={() => this.goPage('ViewMessageList', { messageType: category })}
              />
            </Fragment>
          ))}
        </ScrollView>
      </PageView>
    );
  }
}

const styles = StyleSheet.create({ page: { backgroundColor: colors.white } });
