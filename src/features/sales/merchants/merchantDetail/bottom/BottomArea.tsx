import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { VisitBar } from '#/features/sales/fieldWork/visits/shared/signIn/VisitBar';
import type { VisitStore } from '#/features/sales/fieldWork/visits/shared/VisitStore';
import { bottomHeight } from '#/platform/screen';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { useDetailPage } from '../detailPage';
import { useMerchant } from '../shared/merchants';
import { BottomBar } from './BottomBar';
import { VisitButton } from './VisitButton';

interface Props {
  visit: VisitStore;
  unreadCount: number;
  onVisit: () => void;
}

/** What stays at the bottom of the new merchant page. */
export const BottomArea = observer(({ visit, unreadCount, onVisit }: Props) => {
  const merchant = useMerchant();
  const { bottom_nav_bar: buttons = [] } = merchant.config;
  const { clickCommon, onMenuSelect } = useDetailPage();
  const report = (name?: string) =>
    clickCommon(salesClickIds.ViewNewStoreDetail.bottomButtons, { button_name: name });
  const { isKnown, hasFailed } = merchant.sections;
  // They say how he is visited.
  const isSettled = isKnown || hasFailed;
  if (sessionInfo.app.isManager && buttons.length === 0) return null;
  return (
    <View style={styles.area}>
      <BottomBar
        buttons={buttons}
        unreadCount={unreadCount}
        onPress={button => {
          report(button.name);
          onMenuSelect(button);
        }}
      />
      {merchant.isVisitedInSteps ? (
        <VisitBar merchant={merchant} visit={visit} onPress={report} />
      ) : (
        isSettled && (
          <VisitButton
            visit={visit}
            onPress={text => {
              report(text);
              onVisit();
            }}
          />
        )
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  area: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: bottomHeight,
    backgroundColor: colors.white,
  },
});
