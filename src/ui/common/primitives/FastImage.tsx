import { createContext, useContext, useEffect, useId, useLayoutEffect, useState } from 'react';
import { Image, ImageBackground, StyleSheet } from 'react-native';
import { host } from '#/platform/host';
import { useThemeProps } from './themed';
import type { FastImageProps } from './types';

/** A picture that couldn't load is asked for again once the network is back: phones don't do so by themselves. */
function useFurtherTries() {
  const [tries, setTries] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  useEffect(() => {
    if (!hasFailed) return undefined;
    return host.device.onConnection(isConnected => {
      if (!isConnected) return;
      setFailed(false);
      setTries(count => count + 1);
    });
  }, [hasFailed]);
  return { tries, fail: () => setFailed(true) };
}

/** For a view that is to be captured: the pictures in it that haven't come yet. */
export const AwaitedPictures = createContext<Set<string> | undefined>(undefined);

/** Gives what tells that the picture is there, or won't come. */
function useAwaited(address: string | undefined, tries: number) {
  const awaited = useContext(AwaitedPictures);
  const id = useId();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each try is awaited
  useLayoutEffect(() => {
    if (!awaited || !address) return undefined;
    awaited.add(id);
    return () => void awaited.delete(id);
  }, [awaited, id, address, tries]);
  return () => awaited?.delete(id);
}

/** A picture from the net, which the phone keeps. What it holds is drawn over it. */
export function FastImage(props: FastImageProps) {
  const { children, style, onError, onLoadEnd, ...rest } = useThemeProps(props);
  const { tries, fail } = useFurtherTries();
  const end = useAwaited((rest.source as { uri?: string } | undefined)?.uri, tries);
  const image = {
    ...rest,
    onError(event: Parameters<NonNullable<typeof onError>>[0]) {
      fail();
      // Android tells of no end then.
      end();
      onError?.(event);
    },
    onLoadEnd() {
      end();
      onLoadEnd?.();
    },
  };
  if (!children) return <Image key={tries} {...image} style={style} />;
  return (
    <ImageBackground key={tries} {...image} style={[styles.frame, style]}>
      {children}
    </ImageBackground>
  );
}

FastImage.resizeMode = { contain: 'contain', cover: 'cover', stretch: 'stretch', center: 'center' } as const;

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
