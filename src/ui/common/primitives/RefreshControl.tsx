import { useEffect, useState } from 'react';
import { RefreshControl as FrameworkRefreshControl, Platform } from 'react-native';
import { useIsShown } from '#/platform/ui/useIsShown';
import { themed } from './themed';
import type { RefreshControlProps } from './types';

const ThemedControl = themed<RefreshControlProps>(FrameworkRefreshControl);

interface Props extends Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> {
  /** What a pull asks for. Its sign turns until that is there. */
  onRefresh?: () => unknown;
  /** Whether the same loads without a pull. An iPhone shows no sign of it: the page would move by the sign's height. */
  refreshing?: boolean;
}

/** Pulling down what scrolls asks for all of it again. */
export function RefreshControl({ refreshing = false, onRefresh, ...props }: Props) {
  const isIphone = Platform.OS === 'ios';
  const isShown = useIsShown();
  const [isPulled, setPulled] = useState(false);
  useEffect(() => {
    if (!isShown) setPulled(false);
  }, [isShown]);
  const refresh = async () => {
    setPulled(true);
    await onRefresh?.();
    setPulled(false);
  };
  return (
    <ThemedControl
      // The sign of an iPhone stands still for good once another page has covered it. On Android, the control holds the list.
      key={isIphone ? `${isShown}` : undefined}
      {...props}
      refreshing={isPulled || (refreshing && !isIphone)}
      onRefresh={refresh}
    />
  );
}
