/*
 * Shows a text in a modal whose button stays locked until a countdown has run out. The deadline is
 * set once when the component mounts, and the remaining time derived from it drives both the
 * button's label and its lock. Confirming records a click and then calls `onConfirm`; closing the
 * modal goes to `onBack` instead, which the countdown doesn't hold up.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { sessionInfo } from '#/shell/sales/session';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { useRemaining } from '#/ui/common/useRemaining';
import { Button } from '#/ui/sales/Button';
import { KZModal } from '#/ui/sales/KZModal';

interface Props {
  title: string;
  text?: string;
  /** How long it has to be read before it can be confirmed. */
  seconds: number;
  onConfirm: () => void;
  /** The back key was pressed in place of the button. */
  onBack: () => void;
}

/** Rules over the page that have to be read. */
export function NoticeAlert({ title, text, seconds, onConfirm, onBack }: Props) {
  const { clickVirtual } = usePageMoves();
  const { height, width } = useWindowDimensions();
  // Kept in state through an initializer, so that a new render doesn't move the deadline. It is in
  // seconds since the epoch.
  const [end] = useState(() => Date.now() / 1000 + seconds);
  // Rounding up keeps the button locked through the last fraction of a second: 9400 ms left shows
  // '10s', 200 ms shows '1s', and only 0 unlocks it.
  const left = Math.ceil(useRemaining(end) / 1000);
  const confirm = () => {
    clickVirtual('ViewApply', salesClickIds.ViewApply.afterAlert, {
      sales_id: sessionInfo.app.sales_id,
      time: dayjs().format('YYYY-M-D H:m:s'),
    });
    onConfirm();
  };
  return (
    <KZModal visible style={styles.frame} wrapStyle={styles.wrap} maskStyle={styles.mask} onClose={onBack}>
      <View style={[styles.card, { width: width - 60, maxHeight: height - 160 }]}>
        <Text style={styles.title}>{title}</Text>
        <ScrollView style={styles.scroll}>
          <Text style={styles.text}>{text}</Text>
        </ScrollView>
        <Button type="primary" disabled={left > 0} onPress={confirm}>
          {left > 0 ? `${left}s` : '确定'}
        </Button>
      </View>
    </KZModal>
  );
}

const styles = StyleSheet.create({
  wrap: { justifyContent: 'flex-start', paddingTop: 120 },
  mask: { backgroundColor: 'rgba(0, 0, 0, .5)' },
  frame: { backgroundColor: 'transparent' },
  card: { gap: 16, padding: 20, borderRadius: 12, backgroundColor: colors.white },
  title: { fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: colors.ink },
  scroll: { flexGrow: 0, flexShrink: 1 },
  text: { fontSize: 14, lineHeight: 22, color: colors.darkGrey },
});
