/*
 * Lays out a card from data that a service sends: the caller's header on top, then figures,
 * buttons and notices in a fixed order. It keeps no state; each part of the data goes straight to
 * the widget that draws it, and button presses come back through onButtonPress.
 */
import type { ReactNode } from 'react';
import { CStyleSheet, View } from '#/common-components/primitives';
import { type StyleOverrides, useStyles } from '#/common-components/theme';
import { NoticeInfo } from './NoticeInfo';
import { ServerButtons } from './ServerButtons';
import { ServerFigures } from './ServerFigures';
import type { NoticeRecord, ServerButton, ServerButtonGrid, ServerQuota } from './serverRecords';

const defaults = CStyleSheet.create({
  card: {
    marginHorizontal: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: '$container_bg_color',
  },
  notices: { marginTop: 16 },
});

/**
 * Button is the caller's own record type and needs only a name. It links buttons to onButtonPress,
 * so the handler receives the same type that the grid holds.
 */
export interface ServerCardProps<Button extends { name: string }> {
  header?: ReactNode;
  quotas?: { data?: ServerQuota[] };
  mostColumns?: number;
  buttons?: ServerButtonGrid<Button>;
  warnInfo?: NoticeRecord[];
  onButtonPress: (button: Button) => void;
  styles?: StyleOverrides<typeof defaults>;
}

/** A card that a service fills: its own header, then figures, buttons and notices. */
export function ServerCard<Button extends { name: string } = ServerButton>({
  header,
  quotas,
  mostColumns,
  buttons,
  warnInfo,
  onButtonPress,
  styles: overrides,
}: ServerCardProps<Button>) {
  // Combines the card's defaults with the caller's overrides, so a caller can restyle the card or
  // its notices by the keys of defaults.
  const styles = useStyles(defaults, overrides);
  return (
    <View style={styles.card}>
      {header}
      <ServerFigures quotas={quotas} mostColumns={mostColumns} />
      <ServerButtons buttons={buttons} onPress={onButtonPress} />
      <NoticeInfo data={warnInfo} style={styles.notices} />
    </View>
  );
}
