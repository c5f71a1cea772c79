import { observer } from 'mobx-react';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { SpeechTextArea } from '#/features/sales/blocks/formRows/SpeechTextArea';
import { isEmpty } from '#/platform/functions';
import { useIsShown } from '#/platform/ui/useIsShown';
import { leaveInput } from '#/shell/common/leaveInput';
import { Doubt } from '#/shell/common/sendOnce';
import { submitOnce } from '#/shell/common/submitOnce';
import { Modal } from '#/ui/common/popups/Modal';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { IconButton } from '#/ui/sales/IconButton';
import { ReasonsCard } from '../form/ReasonsCard';
import type { Menu } from '../records';
import { CallResults, CallStatus } from './CallResults';
import type { CallReport, PhoneCall } from './PhoneCall';

interface FormProps {
  /** Asks the service why salespeople call. */
  load: () => Promise<Menu>;
  /** Hears how the call ended, before anything is written about it. */
  onResult?: () => void;
  onSubmit: (report: CallReport) => Promise<unknown>;
  call: PhoneCall;
  onClose: () => void;
  /** What the close mark does. The back key does so as well. */
  leave: RefObject<() => void>;
}

type Props = Omit<FormProps, 'leave' | 'onClose'>;

/** Rises over the page once a call has rung, to ask how it ended and, when it got through, what it was about. */
export const CallSheet = observer(({ call, ...form }: Props) => {
  const leave = useRef(call.forget);
  /** Tells the call from the next one. */
  const start = call.current?.start;
  const isShown = useIsShown();
  const [isOpen, setOpen] = useState(false);
  // The same record's page may be open once more below.
  useEffect(() => setOpen(wasOpen => start !== undefined && (wasOpen || isShown)), [start, isShown]);
  return (
    <Modal popup visible={isOpen} maskStyle={styles.mask} onClose={() => leave.current()}>
      <CallForm key={start} {...form} call={call} onClose={() => setOpen(false)} leave={leave} />
    </Modal>
  );
});

/** So much shows before the salesperson has said that the call got through. */
const LOW = 136;

function CallForm({ call, load, onResult, onSubmit, onClose, leave }: FormProps) {
  const full = useWindowDimensions().height * 0.75;
  const [report, setReport] = useState<Partial<CallReport>>(() => call.current?.report ?? {});
  const { status, reasons = [], comment = '' } = report;
  const height = useRef(new Animated.Value(status === CallStatus.connected ? full : LOW)).current;
  const [doubt] = useState(() => new Doubt());

  const write = (change: Partial<CallReport>) => {
    setReport(written => ({ ...written, ...change }));
    call.note(change);
  };

  // Who leaves before it has surely arrived is asked again when he is back.
  leave.current = () =>
    doubt.isOpen ? onClose() : void leaveInput(!isEmpty(reasons) || !isEmpty(comment), call.forget);

  // Whatever is changed here, it remains the same call: after a missing answer it isn't sent again unasked.
  const send = useRef<() => Promise<unknown>>(async () => {});
  const [submitCall] = useState(() => submitOnce(() => send.current()));
  const submit = (written: CallReport) => {
    send.current = () => doubt.about(() => onSubmit(written));
    submitCall();
  };

  const choose = (result: CallStatus) => {
    write({ status: result });
    onResult?.();
    const toValue = result === CallStatus.connected ? full : LOW;
    Animated.timing(height, { toValue, duration: 200, useNativeDriver: false }).start();
    if (result === CallStatus.failed) submit({ status: result, reasons: [], comment: '' });
  };

  return (
    <Animated.View style={[styles.sheet, { height }]}>
      <Text style={styles.title}>商户是否接通</Text>
      <IconButton label="关闭" icon="icon/close_gray" style={styles.close} onPress={() => leave.current()} />
      <CallResults value={status} onChange={choose} />
      {/* It loads the reasons before they are needed. */}
      <ScrollView style={status !== CallStatus.connected && styles.hidden}>
        <ReasonsCard load={load} value={reasons} onChange={chosen => write({ reasons: chosen })} />
        <View style={styles.notes}>
          <SpeechTextArea
            replaces
            value={comment}
            maxLength={100}
            placeholder="请输入不少于5个字的内容"
            onChange={text => write({ comment: text })}
          />
          <Button
            type="primary"
            height={50}
            disabled={isEmpty(reasons) || isEmpty(comment.trim()) || comment.length < 5}
            onPress={() => submit({ status: CallStatus.connected, reasons, comment })}
          >
            提交
          </Button>
        </View>
      </ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  mask: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: { flexShrink: 1, overflow: 'hidden', backgroundColor: colors.white },
  title: { fontSize: 16, lineHeight: 52, fontWeight: 'bold', textAlign: 'center', color: colors.ink },
  close: { position: 'absolute', top: 18, right: 16 },
  hidden: { display: 'none' },
  notes: { gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
});
