import type { ReactNode } from 'react';
import { CStyleSheet, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import { NoticeInfo } from './NoticeInfo';
import { ServerButtons } from './ServerButtons';
import { ServerFigures, type ServerFiguresProps } from './ServerFigures';
import type { NoticeRecord, ServerButton, ServerButtonGrid, ServerQuota } from './serverRecords';

const defaults = CStyleSheet.create({
  card: {
    marginHorizontal: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: '$container_bg_color',
  },
  line: { marginVertical: 10 },
  notices: { marginTop: 16 },
});

export interface ServerCardData {
  quotas?: { data?: ServerQuota[] };
  opInfo?: ServerButtonGrid;
  warnInfo?: NoticeRecord[];
}

export interface ServerCardProps {
  data: ServerCardData;
  header?: ReactNode;
  /** Of the figures. */
  mostColumns?: number;
  showType?: ServerFiguresProps['showType'];
  onButtonPress: (button: ServerButton) => void;
  styles?: StyleOverrides<typeof defaults>;
}

/** A card that a service fills: its own header, then figures, buttons and notices. */
export function ServerCard(props: ServerCardProps) {
  const styles = useStyles(defaults, props.styles);
  const { quotas, opInfo, warnInfo } = props.data;
  return (
    <View style={styles.card}>
      {props.header}
      <ServerFigures
        quotas={quotas}
        mostColumns={props.mostColumns}
        showType={props.showType}
        // Figures on one line have no room of their own around them.
        style={props.showType === 'horizontal' && styles.line}
      />
      <ServerButtons buttons={opInfo} onPress={props.onButtonPress} />
      <NoticeInfo data={warnInfo} style={styles.notices} />
    </View>
  );
}
