import { type ReactNode, useContext, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CurrentPage } from '#/platform/navigation';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import { whenAtRest } from '#/platform/ui/whenAtRest';
import { PageScroll } from '#/shell/common/PageScroll';
import { useAnswer } from '#/shell/common/useAnswer';
import { callsOf } from '#/shell/sales/feature';
import { addPageTracer } from '#/telemetry/pageNames';
import { PageView } from '#/ui/common/layout/PageView';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { blockOperations } from '../operations';
import { FloatingIcon, type FloatingIconProps } from './FloatingIcon';
import { Greeting } from './Greeting';
import { openHome } from './openHome';

const { getHomePageHeader } = callsOf(blockOperations);
const NEAR_TOP = 10;

interface HomeScreenProps {
  /** Stands over the cards at the right edge, and makes way while they are scrolled. */
  floating?: Omit<FloatingIconProps, 'isAside'>;
  /** In place of everything, while there are no cards; null leaves the page empty. */
  cover?: ReactNode;
  children?: ReactNode;
}

/** A salesperson's home tab: a greeting above the cards of the service. */
export function HomeScreen({ floating, cover, children }: HomeScreenProps) {
  const header = useAnswer(() => getHomePageHeader());
  const [isScrolled, setScrolled] = useState(false);
  useEffect(openHome, []);
  const navigation = useContext(CurrentPage);
  useEffect(() => addPageTracer({ props: { navigation } }, { crm_stay_duration: 0 }), [navigation]);

  if (cover !== undefined) return <PageView style={styles.cover}>{cover}</PageView>;
  return (
    <PageView>
      <LightStatusBar />
      <Greeting header={header.value ?? {}} />
      <PageScroll
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.cards}
        onScrollBeginDrag={() => setScrolled(true)}
        {...whenAtRest(({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y >= NEAR_TOP))}
      >
        {children}
      </PageScroll>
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
