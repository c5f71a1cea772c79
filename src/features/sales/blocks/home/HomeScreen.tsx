import { type ReactNode, useCallback, useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CurrentPage } from '#/platform/navigation';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import { callsOf } from '#/shell/sales/feature';
import { PageView } from '#/ui/common/layout/PageView';
import { RefreshControl, ScrollView } from '#/ui/common/primitives';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { blockOperations } from '../operations';
import { useLatestAnswer } from '../useLatestAnswer';
import { FloatingIcon, type FloatingIconProps } from './FloatingIcon';
import { Greeting, type HomeHeader } from './Greeting';
import { openHome } from './openHome';

const { getHomePageHeader } = callsOf(blockOperations);
const NEAR_TOP = 10;

interface HomeScreenProps {
  /** Runs each time the page shows and when it is pulled down. */
  onLoad: () => void;
  /** Stands over the cards at the right edge, and makes way while they are scrolled. */
  floating?: Omit<FloatingIconProps, 'isAside'>;
  /** In place of everything, while there are no cards; null leaves the page empty. */
  cover?: ReactNode;
  children?: ReactNode;
}

/** A salesperson's home tab: a greeting above the cards of the service. */
export function HomeScreen({ onLoad, floating, cover, children }: HomeScreenProps) {
  const navigation = useContext(CurrentPage);
  const [header = {}, takeHeader] = useLatestAnswer<HomeHeader>();
  const [isScrolled, setScrolled] = useState(false);

  const load = useRef(onLoad);
  load.current = onLoad;
  const reload = useCallback(() => {
    takeHeader(getHomePageHeader());
    load.current();
  }, [takeHeader]);

  useEffect(openHome, []);
  useEffect(() => navigation?.addListener('focus', reload), [navigation, reload]);

  if (cover !== undefined) return <PageView style={styles.cover}>{cover}</PageView>;
  return (
    <PageView>
      <LightStatusBar />
      <Greeting header={header} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={false} onRefresh={reload} />}
        contentContainerStyle={styles.cards}
        onScrollBeginDrag={() => setScrolled(true)}
        onMomentumScrollEnd={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y >= NEAR_TOP)}
      >
        {children}
      </ScrollView>
      {floating && <FloatingIcon {...floating} isAside={isScrolled} />}
    </PageView>
  );
}

/** What a home tab shows while there is nothing to see. */
export const HomeLogo = () => <StaticIcon icon="icon/icon_kz_logo" style={styles.logo} />;

const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center' },
  logo: { width: 120, height: 84 },
  cards: { paddingBottom: 8 },
});
