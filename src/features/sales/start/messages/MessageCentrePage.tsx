import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { pushOperations } from '#/shell/sales/push/operations';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { momentText } from '../../blocks/facts/momentText';
import { CategoryTabs } from './CategoryTabs';
import { type ListedMessage, MessageRow } from './MessageRow';
import { messageOperations } from './operations';
import { unreadMessages } from './shared/unreadMessages';

const { messageGetListByUserId } = callsOf(messageOperations);
const { messageMarkRead } = callsOf(pushOperations);

interface Params {
  selectIndex?: string | number;
  messageType?: string;
  /** How many of the kind were unread when the page was opened. */
  unread?: number;
}

interface State {
  category: number;
}

/** The service's messages, by kind and day. */
export default class MessageCentrePage extends PageBase<Params, State> {
  override state: State = {
    // Pages name the kind by its place among the tabs or, from 1 on, as the service does.
    category: Number(this.getParam('selectIndex')) || Number(this.getParam('messageType') || 1) - 1,
  };

  private readonly list = new PagedList<ListedMessage, number>({
    from: 'last row',
    end: 'empty page',
    idOf: ({ msg_id }) => msg_id,
    load: async ({ last }, category) => {
      const answer = await messageGetListByUserId({
        size: 7,
        category: category + 1,
        since: last?.stamp ?? '',
      });
      const messages = (answer.msg_list ?? []).flatMap(({ date = '', content = [] }) =>
        content.map(message => ({ ...message, date: String(date), stamp: answer.last_stamp })),
      );
      return messages.map((message, index) => ({
        ...message,
        // A day may go on from the page before.
        isFirstOfDay: message.date !== (messages[index - 1] ?? last)?.date,
      }));
    },
  });

  private readonly unread = new Answer(() => unreadMessages.count());

  override componentDidMount() {
    this.keepFresh(this.unread);
    this.unread.refresh();
    this.list.show(this.state.category);
  }

  private readonly choose = (category: number) => {
    this.setState({ category });
    this.list.show(category);
  };

  private readonly open = (message: ListedMessage) => {
    const { msg_id, timestamp } = message;
    this.clickTrace(salesClickIds.MsgList.message, {
      crm_msg_id: Number(msg_id),
      crm_msg_send_time: momentText(timestamp),
    });
    this.goPage('MsgDetail', { item: message });
    this.markRead(msg_id).catch(reportFault);
  };

  private async markRead(msg_id: ListedMessage['msg_id']) {
    await messageMarkRead({ msg_id }, { isSilent: true });
    // The list may have been loaded anew meanwhile.
    for (const row of this.list.rows.filter(held => held.msg_id === msg_id))
      this.list.replace(row, { ...row, has_read: 1 });
    this.unread.renew();
  }

  override render() {
    return (
      <SalesPage title="消息中心">
        <CategoryTabs active={this.state.category} onPress={this.choose} />
        <SalesList
          list={this.list}
          emptyText="暂无数据"
          renderItem={({ item }) => <MessageRow message={item} onPress={this.open} />}
        />
      </SalesPage>
    );
  }
}
