import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';
import { useRemaining } from '#/ui/common/useRemaining';
import { InputItem } from '#/ui/sales/InputItem';
import { orderOperations } from '../operations';

const { sendMsg, verifyMsg } = callsOf(orderOperations);

/** How long until another code can be sent, in seconds. */
const PAUSE = 30;

interface Props {
  companyId: Id;
  orderId: Id;
}

/** The merchant reads out the code that was sent to his phone, which confirms his order. */
export function VerificationStep({ companyId, orderId }: Props) {
  const [code, setCode] = useState('');
  const [isVerified, setVerified] = useState(false);
  const [pauseEnd, setPauseEnd] = useState(0);
  const seconds = Math.min(Math.ceil(useRemaining(pauseEnd) / 1000), PAUSE - 1);
  const canSend = !isVerified && seconds === 0;

  const send = () => {
    setPauseEnd(Date.now() / 1000 + PAUSE);
    // Whoever was refused has seen why, and no code is under way.
    sendMsg({ company_id: companyId }).catch(() => setPauseEnd(0));
  };

  const [verifyOnce] = useState(() =>
    submitOnce(async (typed: string) => {
      await verifyMsg({ company_id: companyId, code: typed, order_id: orderId });
      setVerified(true);
      setCode('');
    }),
  );
  const verify = () => {
    if (isEmpty(code)) nativeBridge.showToast('验证码不能为空');
    else verifyOnce(code);
  };

  const sendText = seconds > 0 ? `${seconds}s` : '发送验证码';
  return (
    <View style={styles.card}>
      <InputItem
        type="integer"
        height={40}
        value={code}
        editable={!isVerified}
        placeholder={isVerified ? '' : '请输入验证码'}
        extra={
          <Text style={isVerified ? styles.verified : styles.send}>{isVerified ? '已验证' : sendText}</Text>
        }
        onExtraClick={canSend ? send : undefined}
        onChange={setCode}
      >
        验证码
      </InputItem>
      {!isVerified && seconds > 0 && (
        <Text style={styles.hint}>验证码将发送用户手机，请联系商户获取验证码</Text>
      )}
      {!isVerified && (
        <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={verify}>
          <Text style={styles.buttonText}>确定</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white, paddingBottom: 12 },
  verified: { fontSize: 14, color: colors.darkGrey },
  send: { fontSize: 14, color: colors.green },
  hint: { paddingHorizontal: 16, paddingTop: 8, fontSize: 12, color: colors.red },
  button: {
    alignSelf: 'center',
    width: 160,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 12,
    borderRadius: 20,
    backgroundColor: colors.green,
  },
  buttonText: { fontSize: 16, color: colors.white },
});
