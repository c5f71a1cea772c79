import { observer } from 'mobx-react';
import { type RefObject, useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { isYes } from '#/platform/numbers';
import { AnswerView } from '#/shell/common/AnswerView';
import { getDistanceWithUnit } from '#/shell/sales/distance';
import { isPerson } from '#/shell/sales/persons';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { InfoPopup, type InfoPopupHandle } from '#/ui/sales/controls/InfoPopup';
import { useDetailPage } from '../detailPage';
import { Below } from '../shared/Below';
import type { MerchantStore } from '../shared/MerchantStore';
import { useMerchant } from '../shared/merchants';
import { Address } from './Address';
import { Banners } from './Banners';
import { BaseMes } from './BaseMes';
import { CategorySpread } from './CategorySpread';
import { CoreStore, hasCoreTarget } from './CoreStore';
import { IncomeTasks } from './IncomeTasks';
import { NewOpenCategories } from './NewOpenCategories';
import { Quota } from './Quota';
import { Recommand } from './Recommand';
import { Tags } from './Tags';
import { Task } from './Task';
import { Vip } from './Vip';

const clicks = salesClickIds.ViewNewStoreDetail;

function distanceTo({ userLocation, storeInfo }: MerchantStore) {
  const { lat: latitude, lon: longitude } = userLocation.value ?? {};
  const { lat, lng } = storeInfo.base_info?.location ?? {};
  if (isEmpty(latitude) || isEmpty(longitude) || isEmpty(lat) || isEmpty(lng)) return '';
  return getDistanceWithUnit(latitude, longitude, lat, lng);
}

/** The merchant's open tasks. That they were seen is reported after a moment, with the first count. */
function OpenTasks({ count }: { count: number }) {
  const { onPressActions, clickCommon } = useDetailPage();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    const timer = setTimeout(() => clickCommon(clicks.taskShow, { task_count: count }), 2000);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Task
      count={count}
      onPress={() => {
        clickCommon(clicks.task, { task_count: count });
        onPressActions('ViewTaskCenter');
      }}
    />
  );
}

type Part = RefObject<View | null>;

interface Props {
  /** Take the views of the merchant's level, of what kind of merchant he is, and of the whole header. */
  parts: readonly [level: Part, info: Part, header: Part];
}

/** What is to be known of the merchant before everything else. It scrolls away. */
export const StoreHeader = observer(({ parts: [levelPart, infoPart, header] }: Props) => {
  const merchant = useMerchant();
  const { onPressActions, onMenuSelect, clickCommon } = useDetailPage();
  const growth = useRef<InfoPopupHandle>(null);
  const { config, storeInfo, isPrivate, record, sections, categorySpread } = merchant;
  const {
    base_info = {},
    company_profile = {},
    labels = [],
    member_info,
    company_data,
    task_info,
  } = storeInfo;
  /** Persons are called only by the salesperson who looks after them. */
  const hasHiddenPhone = !isPrivate && isPerson(company_profile.company_main_type);
  const taskCount = Number(task_info?.count ?? 0);

  return (
    <View ref={header} collapsable={false}>
      <View style={styles.above} />
      <View style={styles.blue}>
        <Text style={styles.id}>{base_info.company_id}</Text>
        <Tags
          tags={labels}
          onPress={() => {
            clickCommon(clicks.storeTag, { tags: labels.map(({ name }) => name).join(',') });
            onPressActions('ViewStoreTags');
          }}
        />
        <Recommand
          desc={storeInfo.risk_desc}
          appealStatus={config.is_complaint}
          onClickRiskButton={status =>
            onPressActions(status === 1 ? 'ViewRiskManagementAppeal' : 'ViewRiskManagementList')
          }
        />
        <View ref={levelPart} collapsable={false}>
          <Vip item={member_info} onPress={() => growth.current?.open()} />
        </View>
      </View>
      <Below isIndicated above={hasCoreTarget(company_profile) ? [record, sections] : [record]}>
        <View style={styles.sheet}>
          {isYes(config.display_core_frequency) && <CoreStore profile={company_profile} />}
          <View style={styles.white}>
            <View ref={infoPart} collapsable={false}>
              <AnswerView answer={record} height={100}>
                {() => (
                  <BaseMes
                    profile={company_profile}
                    driver_infos={base_info.driver_infos}
                    isManager={sessionInfo.app.isManager}
                  />
                )}
              </AnswerView>
            </View>
            <Quota
              quotas={company_data?.data}
              onPress={figure => {
                const is_click = figure.jump_type === 'Page' ? 1 : 0;
                clickCommon(clicks.quota, { data_name: figure.name, is_click });
                onMenuSelect(figure);
              }}
            />
            <Address
              address={base_info.address}
              location={base_info.location}
              distance={distanceTo(merchant)}
              hideCallPhone={hasHiddenPhone}
              onTel={() => onPressActions('only_phone')}
            />
            {taskCount > 0 && <OpenTasks count={taskCount} />}
            <Banners />
          </View>
        </View>
        {isYes(config.income_tab_config?.is_tab_show) && <IncomeTasks />}
        {sections.isKnown && <CategorySpread />}
        {isYes(config.class_new_open?.is_show) && (
          <Below isIndicated above={[categorySpread]}>
            <NewOpenCategories />
          </Below>
        )}
      </Below>
      {!isEmpty(member_info?.desc) && (
        <InfoPopup
          title="如何获得成长值"
          renderChild={() => <Text style={styles.growth}>{member_info?.desc}</Text>}
          onRef={handle => {
            growth.current = handle;
          }}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  /** Shows when the page is pulled down. */
  above: { position: 'absolute', top: -600, left: 0, right: 0, height: 600, backgroundColor: colors.blue },
  blue: { paddingHorizontal: 16, paddingBottom: 9, backgroundColor: colors.blue },
  /** Its round corners lie on the blue. */
  sheet: { marginTop: -4, borderTopLeftRadius: 4, borderTopRightRadius: 4, overflow: 'hidden' },
  id: { marginBottom: 8, fontSize: 12, color: colors.white },
  white: {
    paddingHorizontal: 16,
    paddingBottom: 12,
    borderBottomWidth: 8,
    borderBottomColor: colors.ground,
    backgroundColor: colors.white,
  },
  growth: { fontSize: 12, lineHeight: 18, color: colors.darkGrey },
});
