import { type ReactNode, useContext, useEffect } from 'react';
import { ScrollView } from 'react-native';
import { CurrentPage } from '#/platform/navigation';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  title: string;
  /** Whether the user has arranged anything. He is asked before it is lost. */
  isChanged: boolean;
  onBack?: () => void;
  onFinish: () => void;
  /** Stands still above the figures. */
  tabs?: ReactNode;
  children: ReactNode;
}

/** The frame of a page on which figures are chosen. */
export function FigureChoicePage({ title, isChanged, onBack, onFinish, tabs, children }: Props) {
  const navigation = useContext(CurrentPage);
  // Else the gesture that drags a figure to the right would close the page.
  useEffect(() => navigation?.addListener('focus', () => nativeBridge.supportPan(false)), [navigation]);
  return (
    <SalesPage
      title={title}
      hasInput={isChanged}
      white
      styles={barStyles}
      onBack={onBack}
      right="完成"
      onPressRight={onFinish}
    >
      {tabs}
      <ScrollView>{children}</ScrollView>
    </SalesPage>
  );
}

const barStyles = { link: { fontSize: 16, color: colors.blue } };
