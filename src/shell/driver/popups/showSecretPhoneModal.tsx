import { useState } from 'react';
import { Linking } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { errorCatcher } from '#/shell/common/requestReports';
import { submitOnce } from '#/shell/common/submitOnce';
import { removeGap } from '#/shell/common/text';
import { Button } from '#/ui/common/Button';
import { KZModal } from '#/ui/common/KZModal';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { CStyleSheet, FastImage, Text, TextInput, TouchableOpacity, View } from '#/ui/common/primitives';
import { nativeBridge } from '../nativeBridge';
import { apiClient } from '../request/apiClient';
import { sessionInfo } from '../session';

/** Whom to call, and what the call is about. */
interface SecretCall {
  phone: string;
  requestId?: string;
  type?: string | number;
}

interface SecretPhoneDialogProps {
  actionContent: SecretCall;
  onClose: () => void;
}

/** Calls a customer through a virtual number, so that he doesn't see the driver's own. */
export function SecretPhoneDialog({ actionContent, onClose }: SecretPhoneDialogProps) {
  const [ownNumber] = useState(() => sessionInfo.userInfo?.phone ?? '');
  const [typedNumber, setTypedNumber] = useState('');
  const [isLocation, setIsLocation] = useState(false);

  const [call] = useState(() =>
    submitOnce(async (APhone: string) => {
      const { phone, requestId, type } = actionContent;
      if (APhone === '') {
        nativeBridge.showToast('请输入本机号码');
        return;
      }
      try {
        const answer = await apiClient.getSecretPhone({ APhone, BPhone: phone, requestId, type });
        if (isEmpty(answer?.xPhone)) {
          nativeBridge.showToast('电话号为空');
          return;
        }
        await Linking.openURL(`tel:${answer.xPhone}`);
        onClose();
      } catch (failure) {
        errorCatcher(failure);
      }
    }),
  );

  const ownNumberPart = (
    <>
      <FastImage style={styles.picture} source={{ uri: imgUrl('common/icon_secret_phone', false) }} />
      <Text style={styles.caption}>即将使用该号码呼出</Text>
      <Text style={styles.number}>{ownNumber}</Text>
      <Text style={styles.change} onPress={() => setIsLocation(true)}>
        {'这不是本机号码？请修改 >'}
      </Text>
    </>
  );
  const typedNumberPart = (
    <>
      <Text style={styles.typedCaption}>用本机号码呼出</Text>
      <TextInput
        autoFocus
        style={styles.input}
        placeholder="请输入本机号码"
        keyboardType="numeric"
        value={typedNumber}
        // Pasted numbers have blanks in them.
        onChangeText={text => setTypedNumber(removeGap(text).slice(0, 11))}
      />
    </>
  );
  return (
    <View style={styles.dialog}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="关闭"
        hitSlop={12}
        style={styles.close}
        onPress={onClose}
      >
        <FastImage style={styles.closeIcon} source={{ uri: imgUrl('common/common_wrong_close', false) }} />
      </TouchableOpacity>
      {isLocation ? typedNumberPart : ownNumberPart}
      <Button style={styles.button} onPress={() => call(isLocation ? typedNumber : ownNumber)}>
        立即呼叫(加密)
      </Button>
      <Text style={styles.note}>Fenmarl为您提供账号保护,对方看不见您的真实手机号</Text>
    </View>
  );
}

export const showSecretPhoneModal = (actionContent: SecretCall) =>
  KZModal.popupM({
    style: { width: DEVICE_WIDTH - 54 },
    contentWrapStyle: { padding: 0, marginTop: 0 },
    content: close => <SecretPhoneDialog actionContent={actionContent} onClose={() => close()} />,
  });

const styles = CStyleSheet.create({
  dialog: { width: '100%', padding: 12 },
  close: { alignSelf: 'flex-end' },
  closeIcon: { width: 20, height: 20 },
  picture: { width: 59, height: 68, alignSelf: 'center' },
  caption: {
    marginTop: 20,
    textAlign: 'center',
    fontSize: '$font_size_sm',
    color: '$text_color_secondary',
  },
  number: { marginTop: 10, textAlign: 'center', fontSize: 26, fontWeight: 'bold', color: '$text_color' },
  change: { paddingVertical: 10, textAlign: 'center', fontSize: '$font_size_hint', color: '$primary_color' },
  typedCaption: { marginTop: 12, textAlign: 'center', fontSize: '$font_size_sm', color: '$text_color' },
  input: { marginVertical: 8, textAlign: 'center', fontSize: 26, fontWeight: 'bold', color: '$text_color' },
  button: { height: 44, marginTop: 15 },
  note: { marginTop: 8, textAlign: 'center', fontSize: '$font_size_tag', color: '$text_color_sub' },
});
