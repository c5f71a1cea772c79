import { observer } from 'mobx-react';
import { type ComponentType, Fragment, type ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { isYes } from '#/platform/numbers';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { RefreshControl } from '#/ui/common/primitives';
import { Navigator, type NavigatorHandle } from '#/ui/common/tabs/Navigator';
import { colors } from '#/ui/common/theme/colors';
import { useDetailPage } from '../detailPage';
import { Below, useSettled } from '../shared/Below';
import { useMerchant } from '../shared/merchants';
import { Activity } from './Activity';
import { GoodRecommend } from './GoodRecommend';
import { Order } from './Order';
import { ServiceEvaluationCard } from './ServiceEvaluationCard';

/** By the names that the service has for the sections. */
const cards: Record<string, ComponentType | undefined> = {
  demand: GoodRecommend,
  activity: Activity,
  order: Order,
  service: () => <ServiceEvaluationCard isNew />,
};

interface Props {
  /** Scrolls away above the tabs. */
  header: ReactNode;
  onRefresh: () => void;
  onRef: (navigator?: NavigatorHandle) => void;
  onScroll: () => void;
}

/** The sections of the new merchant page that the service has chosen, below each other, with tabs that lead to them. */
export const SectionTabs = observer(({ header, onRefresh, onRef, onScroll }: Props) => {
  const { config, record, categorySpread, categoryNewOpen } = useMerchant();
  const { module_conf: sections = [] } = config;
  const hasNewOpen = isYes(config.class_new_open?.is_show);
  const above = [record, categorySpread, ...(hasNewOpen ? [categoryNewOpen] : [])];
  const isHeaderSettled = useSettled(above);
  const { clickCommon } = useDetailPage();
  const renderMarker = (index: number) => {
    const { corner_marker } = sections[index] ?? {};
    return corner_marker ? <Text style={styles.marker}>{corner_marker}</Text> : null;
  };
  return (
    <Navigator
      animationType="scroll"
      header={header}
      hasTabs={isHeaderSettled}
      refreshControl={<RefreshControl onRefresh={onRefresh} />}
      tabProps={{
        visibleTabsCount: Math.min(sections.length || 4, 4),
        showSeperator: sections.length > 0,
        renderExtra: renderMarker,
      }}
      onRef={onRef}
      onScroll={onScroll}
      onPress={({ label }) =>
        clickCommon(salesClickIds.ViewNewStoreDetail.tab, {
          button_name: label,
          is_company_need: sessionInfo.app.isCompanyNeed ? 1 : 0,
        })
      }
    >
      {sections.map(({ name, name_en = '' }) => {
        const Card = cards[name_en] ?? Fragment;
        return (
          <Navigator.Item key={name_en} label={name} style={isHeaderSettled && styles.section}>
            <Below above={above}>
              <Card />
            </Below>
          </Navigator.Item>
        );
      })}
    </Navigator>
  );
});

const styles = StyleSheet.create({
  section: { minHeight: 44, backgroundColor: colors.white },
  marker: {
    position: 'absolute',
    top: 4,
    left: '100%',
    paddingHorizontal: 4,
    borderRadius: 7,
    overflow: 'hidden',
    fontSize: 8,
    lineHeight: 14,
    color: colors.white,
    backgroundColor: colors.red,
  },
});
