import type { ReactNode } from 'react';
import { CommonIcon } from '../icons/CommonIcon';
import { Text, TouchableOpacity, View } from '../primitives';
import type { SheetStyles } from './styles';

export interface PopupTitle {
  /** Without it the sheet has no header; an empty one leaves the header without a title. */
  afterActionName?: string;
  /** These take the places of the title, of the close mark and of the whole header. */
  left?: ReactNode;
  right?: ReactNode;
  header?: ReactNode;
  showCloseBtn?: boolean;
  /** The close mark has closed the sheet. */
  rightAction?: () => void;
}

interface Props {
  title: PopupTitle;
  mStyles: SheetStyles;
  onClose?: () => void;
}

export function CloseControl({ title, mStyles, onClose, inHeader }: Props & { inHeader: boolean }) {
  if (!title.showCloseBtn) return null;
  if (title.right) return title.right;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="关闭"
      style={inHeader ? mStyles.closeViewStyle : mStyles.noTitleCloseViewStyle}
      onPress={() => {
        onClose?.();
        title.rightAction?.();
      }}
    >
      <CommonIcon name="ic_close" size={16} />
    </TouchableOpacity>
  );
}

export function SheetHeader(props: Props) {
  const { title, mStyles } = props;
  if (title.header) return title.header;
  return (
    <View style={mStyles.header}>
      {title.left ?? (
        <View style={mStyles.titleLeftViewStyle}>
          <CommonIcon name="ic_radio" size={24} color="$primary_color" />
          <Text style={mStyles.titleLeftTextStyle} numberOfLines={1}>
            {title.afterActionName}
          </Text>
        </View>
      )}
      <CloseControl {...props} inHeader />
    </View>
  );
}
