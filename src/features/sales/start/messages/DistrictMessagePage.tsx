import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { NavigationBar } from '#/ui/common/layout/NavigationBar';
import { PageView } from '#/ui/common/layout/PageView';
import { rowLine } from '#/ui/common/rowLine';
import { colors } from '#/ui/common/theme/colors';
import { Separate } from '#/ui/sales/Separate';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { messageOperations } from './operations';
import { MessageCell } from './shared/MessageCell';
import { UnreadBadge } from './shared/UnreadBadge';
import { countForDistrict, unreadMessages } from './shared/unreadMessages';

const { messageGetListByUserId } = callsOf(messageOperations);

const kinds = [
  { category: '3', title: '公告通知', icon: 'icon/announcement' },
  { category: '2', title: '通知消息', icon: 'icon/notice' },
  { category: '1', title: '待办消息', icon: 'icon/pending_message' },
];

/** A district manager's tab with the kinds of messages, each with the latest one. */
export default class DistrictMessagePage extends PageBase {
  /** In the order of the kinds. */
  private readonly latest = new Answer(() => {
    const since = Date.now() / 1000;
    const load = async ({ category }: (typeof kinds)[number]) => {
      const { msg_list } = await messageGetListByUserId({ size: 1, since, category }, { showLoading: false });
      return msg_list?.[0]?.content?.[0];
    };
    return Promise.all(kinds.map(load));
  });
  private readonly unread = new Answer(() => countForDistrict());

  override componentDidMount() {
    this.keepFresh(this.unread);
    this.latest.refresh();
    this.unread.refresh();
  }

  override render() {
    return (
      <PageView style={styles.page}>
        <NavigationBar title="消息" showLeft={false} />
        <PageScroll>
          <AnswerView answer={this.latest}>
            {latest =>
              kinds.map(({ category, title, icon }, index) => {
                const unread = unreadMessages.counts[Number(category) - 1] ?? 0;
                return (
                  <Fragment key={category}>
                    {index > 0 && <Separate spacing={16} style={rowLine} />}
                    <MessageCell
                      icon={
                        <View>
                          <StaticIcon icon={icon} size={44} />
                          <UnreadBadge badge={unread} />
                        </View>
                      }
                      title={title}
                      subTitle={latest[index]?.title ?? '暂无任何消息'}
                      date={Number(latest[index]?.timestamp) * 1000}
                      onPress={() => this.goPage('ViewMessageList', { messageType: category, unread })}
                    />
                  </Fragment>
                );
              })
            }
          </AnswerView>
        </PageScroll>
      </PageView>
    );
  }
}

const styles = StyleSheet.create({ page: { backgroundColor: colors.white } });
