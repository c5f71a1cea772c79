import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { FormCardPage } from '#/features/sales/blocks/formRows/FormCardPage';
import { PageBase } from '#/shell/sales/PageBase';
import { messagePageParams } from '#/shell/sales/push/openMessage';
import type { RouteName } from '#/shell/sales/routeNames';
import { sessionInfo } from '#/shell/sales/session';
import { addPageTracer } from '#/telemetry/pageNames';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { DottedLine } from '#/ui/sales/placeholders/DottedLine';
import type { Message } from './operations';

/** The message is the `item`; whoever opens the page from outside the app may give its fields one by one. */
interface Params extends Message {
  fromAPNS?: string | number;
  item?: Message;
}

/** A single message, from the list or from a push; it may lead to the page that it is about. */
export default class MessagePage extends PageBase<Params> {
  private readonly message: Message =
    this.getParam('item') || (Number(this.getParam('fromAPNS')) === 1 && this.params) || {};

  override componentDidMount() {
    addPageTracer(this, { sale_id: sessionInfo.app.sales_id });
  }

  private readonly look = async () => {
    const { page = '', params = {} } = this.message;
    this.clickTrace(salesClickIds.ViewMsgDetail.lookButton, { sale_id: sessionInfo.app.sales_id });
    this.goPage(page as RouteName, await messagePageParams(page, params, 'fromMsgDetail'));
  };

  override render() {
    const { title, timestamp, alert, push_type } = this.message;
    return (
      <FormCardPage noBtn={Number(push_type) !== 3} btnText="去查看" onSubmit={this.look}>
        <View style={styles.message}>
          <Text style={styles.title}>{title}</Text>
          {Boolean(timestamp) && (
            <Text style={styles.time}>{dayjs(Number(timestamp) * 1000).format('YYYY-MM-DD HH:mm')}</Text>
          )}
          <DottedLine />
          <Text style={styles.text}>{alert}</Text>
        </View>
      </FormCardPage>
    );
  }
}

const styles = StyleSheet.create({
  message: { gap: 12, padding: 12 },
  // Beside the icon that closes the page.
  title: { marginRight: 24, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  time: { fontSize: 12, color: colors.grey },
  text: { fontSize: 14, lineHeight: 22, color: colors.darkGrey },
});
