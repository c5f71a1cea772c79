/*
 * Shows the picture of an electronic invoice, enlarges it on a press and mails the invoice to the
 * merchant's address. The route gives the picture and the keys; the mail address isn't among them,
 * so a press of the button first asks for the merchant's title and then sends. The two steps share
 * nothing but local values, and the page's one piece of state is whether the viewer is open.
 * Managers don't get the button.
 */
import { ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { DarkPage } from '#/features/sales/blocks/DarkPage';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { ImageViewer } from '#/platform/ui/ImageViewer';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { invoiceOperations } from './operations';

const { queryInvoiceAudit, sendMail } = callsOf(invoiceOperations);

interface Params {
  companyId: Id;
  id: Id;
  picUrl: string;
}

/** An electronic invoice, which a salesperson can send to the merchant. */
export default class InvoicePicturePage extends PageBase<Params, { isEnlarged: boolean }> {
  override state = { isEnlarged: false };

  /**
   * Worked out once, when the page is made. Without the three parameters neither the picture nor
   * the button is drawn, so send can count on its keys.
   */
  private readonly isKnown = this.checkParams(['companyId', 'id', 'picUrl']);

  private readonly send = submitOnce(async () => {
    const [company_id, id] = this.getParam(['companyId', 'id']);
    const title = await queryInvoiceAudit({ company_id });
    // A merchant without a title is answered with an empty list instead of an object. It has no
    // mail_address to read, so it becomes undefined and ends in the same message as a title
    // without an address.
    const email = Array.isArray(title) ? undefined : title.mail_address;
    if (isEmpty(email)) {
      nativeBridge.showToast('商户未预留邮箱');
      return;
    }
    try {
      // The service's own answer is the message, so success needs no text here; a rejected call
      // falls to the fixed one below.
      nativeBridge.showToast(await sendMail({ company_id, id, email }));
    } catch {
      nativeBridge.showToast('发送失败');
    }
  });

  override render() {
    const address = this.params?.picUrl ?? '';
    return (
      <DarkPage title="发票详情">
        {this.isKnown && (
          <ScrollView contentContainerStyle={styles.content}>
            <TouchableOpacity
              accessibilityRole="imagebutton"
              accessibilityLabel="查看大图"
              onPress={() => this.setState({ isEnlarged: true })}
            >
              <FastImage source={{ uri: address }} resizeMode="stretch" style={styles.picture} />
            </TouchableOpacity>
            {!sessionInfo.app.isManager && (
              <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={this.send}>
                <Text style={styles.text}>发送电子发票到邮箱</Text>
              </TouchableOpacity>
            )}
          </ScrollView>
        )}
        {this.state.isEnlarged && (
          <ImageViewer images={[address]} onClose={() => this.setState({ isEnlarged: false })} />
        )}
      </DarkPage>
    );
  }
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 24, padding: 20, backgroundColor: colors.white },
  picture: { height: 216 },
  button: {
    alignSelf: 'center',
    height: 40,
    justifyContent: 'center',
    paddingHorizontal: 24,
    borderRadius: 20,
    backgroundColor: colors.blue,
  },
  text: { fontSize: 14, color: colors.white },
});
