import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  StyleSheet,
  Text,
  TouchableOpacity,
  useWindowDimensions,
  View,
} from 'react-native';
import { isYes } from '#/platform/numbers';
import { submitOnce } from '#/shell/common/submitOnce';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';
import { StoreTitle } from '#/ui/sales/cards/StoreCardItem/StoreTitle';
import { IconButton } from '#/ui/sales/IconButton';
import { DottedLine } from '#/ui/sales/placeholders/DottedLine';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { RejectionForm } from './RejectionForm';
import type { Rejection, StoreReview, SuspectStore } from './records';

interface Props {
  store: SuspectStore;
  index: number;
  reasons: StoreReview['no_verify_reason'];
  /** Why the salesperson would close it, as far as he has said. */
  reason: Rejection;
  onChange: (reason: Rejection) => void;
  /** Closes the store at the service. */
  onClose: (reason: Rejection) => Promise<unknown>;
}

const FIRST_MS = 1000;
const NEXT_MS = 300;
const SLIDE_MS = 600;

/** Slides in from the right, one row after the other. */
function useSlideIn(index: number) {
  const { width } = useWindowDimensions();
  const shift = useRef(new Animated.Value(width)).current;
  useEffect(() => {
    const slide = Animated.timing(shift, {
      toValue: 0,
      delay: FIRST_MS + index * NEXT_MS,
      duration: SLIDE_MS,
      easing: Easing.ease,
      useNativeDriver: true,
    });
    slide.start();
    return () => slide.stop();
  }, [shift, index]);
  return { transform: [{ translateX: shift }] };
}

/** A store that may be the one under review once more; it can be closed here. */
export function SuspectRow({ store, index, reasons, reason, onChange, onClose }: Props) {
  const place = useSlideIn(index);
  const [isClosing, setClosing] = useState(false);
  /** Nobody is to close it twice, also when the review can't be loaded again. */
  const [isClosed, setClosed] = useState(false);
  const [close] = useState(() =>
    submitOnce(async (given: Rejection, send: Props['onClose']) => {
      if (!given.close_type) nativeBridge.alert({ msg: '请选择一个原因' });
      else if (!given.op_desc) nativeBridge.alert({ msg: '请输入具体原因' });
      else {
        await send(given);
        setClosed(true);
      }
    }),
  );
  const isOpen = isYes(store.status) && !isClosed;
  return (
    <Animated.View style={[styles.card, place]}>
      <View style={styles.line}>
        <View style={styles.fill}>
          <StoreTitle info={{ comp_name: store.name, comp_id: store.id }} />
        </View>
        {!isOpen && <Text style={styles.closed}>门店已关闭</Text>}
        {isOpen && isYes(store.is_power) && (
          <IconButton label="关闭门店" icon="icon/icon_dele_g" onPress={() => setClosing(true)} />
        )}
      </View>
      <DottedLine />
      <View style={styles.line}>
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={8}
          style={[styles.line, styles.fill]}
          onPress={() => nativeBridge.callPhone(store.phone)}
        >
          <StaticIcon icon="icon/icon_tel_blue" />
          <Text style={styles.person}>{store.person_name}</Text>
        </TouchableOpacity>
        <Text style={styles.distance}>{`与新门店相隔${store.distance ?? ''}`}</Text>
      </View>
      {isOpen && isClosing && (
        <RejectionForm
          reasons={reasons}
          placeholder="请输入其他原因"
          autoFocus
          value={reason}
          onChange={onChange}
          onSubmit={() => close(reason, onClose)}
          onCancel={() => setClosing(false)}
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.silver,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
  closed: { fontSize: 12, color: colors.grey },
  person: { fontSize: 14, color: colors.ink },
  distance: { fontSize: 12, color: '#FA7070' },
});
