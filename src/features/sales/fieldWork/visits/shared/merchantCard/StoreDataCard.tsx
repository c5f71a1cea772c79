import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { ServerLink } from '#/shell/sales/openPage';
import { isPublicPerson } from '#/shell/sales/persons';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { GHScrollView } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { Location } from '#/ui/sales/cards/storeFields/Location';
import { Phone } from '#/ui/sales/cards/storeFields/Phone';
import { Quota } from '#/ui/sales/cards/storeFields/Quota';
import { Tag, Tags } from '#/ui/sales/cards/storeFields/Tag';
import { Title } from '#/ui/sales/cards/storeFields/Title';
import type { StoreListRecord } from './records';

type Item = ServerLink & { name?: string; desc?: string };

interface Props {
  info?: StoreListRecord;
  /** Hears that the merchant's page opens. */
  onOpen?: () => void;
  /** In place of opening the merchant's page. */
  goDetail?: (companyId: Id) => void;
  /** In place of following a figure's link, or saying what it means. */
  onPressQuota?: (quota: Item, index: number) => void;
  /** The same for a tag. */
  onPressTag?: (tag: Item) => void;
  /** The kinds of figures that the list shows. Without any, there is no bar for them. */
  cards?: readonly ('order' | 'single' | 'cycle' | 'last')[];
  needShowCard?: boolean;
  /** Whether whom to call and the way to him stand below. */
  showLocation?: boolean;
  /** At the upper right; a text is grey. */
  rightComponent?: ReactNode;
  rightWrapperStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

const allCards = ['order', 'single', 'cycle', 'last'] as const;

const explain = (desc?: string) => {
  if (!isEmpty(desc)) nativeBridge.showToast(desc);
};

/** A merchant with his figures, whom to call there and the way to him. */
export const StoreDataCard = memo(({ info = {}, cards = allCards, ...props }: Props) => {
  const { goPage, serverNavigate } = usePageMoves();
  const { needShowCard = true, showLocation = true, rightComponent } = props;
  const { company_info = {}, head_icon, status_bar, tag_bar, quota_bar } = info;
  const { company_id, position_id } = company_info;

  const openDetail = () => {
    if (isEmpty(company_id)) return;
    props.onOpen?.();
    if (props.goDetail) props.goDetail(company_id);
    else goPage('StoreDetail', { companyId: company_id, positionId: position_id });
  };
  const follow = (item: Item) => {
    if (!serverNavigate(item)) explain(item.desc);
  };
  const { onPressQuota = follow, onPressTag = follow } = props;

  return (
    <TouchableOpacity
      activeOpacity={1}
      style={[styles.card, !showLocation && styles.spaced, props.style]}
      onPress={openDetail}
    >
      <View style={styles.texts}>
        <Title
          info={{ comp_name: company_info.name, comp_id: company_id }}
          onPress={openDetail}
          verifyTag={
            head_icon && (
              <TouchableOpacity hitSlop={6} onPress={() => explain(head_icon.desc)}>
                <Tag
                  text={head_icon.name}
                  textColor={head_icon.style?.font_color}
                  fontSize={12}
                  fontWeight="bold"
                  style={[styles.statusTag, { backgroundColor: head_icon.style?.bg_color }]}
                />
              </TouchableOpacity>
            )
          }
          tags={<Tags tags={status_bar?.list} fontWeight="bold" tagStyle={styles.statusTag} />}
        />
        <Tags tags={tag_bar?.list} onPress={onPressTag} style={styles.tags} />
        {needShowCard && cards.length > 0 && (
          <GHScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.quotas}
          >
            {quota_bar?.list?.map((quota, index) => (
              <Quota
                // biome-ignore lint/suspicious/noArrayIndexKey: two figures may have the same name
                key={index}
                title={quota.name}
                value={quota.value}
                style={styles.quota}
                onPress={() => onPressQuota(quota, index)}
              />
            ))}
          </GHScrollView>
        )}
      </View>
      {showLocation && (
        <View style={styles.footer}>
          {!isPublicPerson(info.comp_type, info.company_info?.company_main_type) && (
            <Phone name={company_info.person_name} phone={company_info.phone} style={styles.phone} />
          )}
          <Location address={company_info.address} location={company_info.location} style={styles.address} />
          <Text style={styles.distance}>{company_info.distance}</Text>
        </View>
      )}
      {rightComponent !== undefined && (
        <View pointerEvents="box-none" style={[styles.right, props.rightWrapperStyle]}>
          {typeof rightComponent === 'string' ? (
            <Text style={styles.rightText}>{rightComponent}</Text>
          ) : (
            rightComponent
          )}
        </View>
      )}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: 8, backgroundColor: colors.white },
  spaced: { paddingBottom: 12, backgroundColor: '#F8F8F8' },
  texts: { padding: 12, paddingBottom: 10, borderRadius: 8, backgroundColor: colors.white },
  statusTag: { height: 18 },
  tags: { marginTop: 6 },
  quotas: { gap: 4, marginTop: 8 },
  quota: { width: (deviceWidth - 64) / 4 },
  footer: {
    height: 38,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: colors.line,
    backgroundColor: '#FCFCFC',
  },
  right: { position: 'absolute', top: 44, right: 10 },
  rightText: { fontSize: 14, color: colors.grey },
  phone: { maxWidth: '30%' },
  address: { flex: 1 },
  distance: { fontSize: 12, fontWeight: 'bold', color: colors.grey },
});
