import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';

interface Props {
  title: string;
  /** Of the ground around the poster; the title is white. */
  color: string;
  onClose: () => void;
  children: ReactNode;
}

/** The frame of a page that shows a `ShareablePoster`. */
export const PosterPage = ({ title, color, onClose, children }: Props) => (
  <View style={{ flex: 1, backgroundColor: color }}>
    <NavigationBar
      title={title}
      onBack={onClose}
      LeftComponent={() => (
        <StaticIcon icon="icon/new/icon_white_close" size={14} accessibilityLabel="关闭" />
      )}
    />
    {children}
  </View>
);
