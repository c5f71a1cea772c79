import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, type View } from 'react-native';
import { BottomShareWay, type ShareItem } from '#/shell/common/share/BottomShareWay';
import { Poster } from '#/shell/common/share/Poster';
import type { ViewRef } from '#/shell/common/share/shareImg';
import { deviceWidth } from '#/ui/common/theme/palette';

interface Props<Way extends ShareItem> {
  ways: readonly Way[];
  /** Gets the view to capture, and the way that was pressed. */
  share: (poster: ViewRef, way: Way) => void;
  /** Stands above the ways, in place of their title. */
  heading?: ReactNode;
  /** The poster. All of it is captured, also what has to be scrolled to. */
  children: ReactNode;
}

/** A poster to keep or to send, with the ways to do so below it. */
export function ShareablePoster<Way extends ShareItem>({ ways, share, heading, children }: Props<Way>) {
  const poster = useRef<View>(null);
  return (
    <>
      <ScrollView style={styles.poster}>
        <Poster ref={poster}>{children}</Poster>
      </ScrollView>
      {heading}
      <BottomShareWay
        title={heading ? '' : '分享到'}
        items={ways}
        styles={{ itemWrapper: { width: deviceWidth / ways.length } }}
        onPress={way => share(poster, way)}
      />
    </>
  );
}

const styles = StyleSheet.create({ poster: { flex: 1 } });
