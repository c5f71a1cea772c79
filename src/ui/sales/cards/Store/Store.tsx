import { useMemo, useRef } from 'react';
import type { StyleProp } from 'react-native';
import { BottomButtons } from '#/ui/common/cards/BottomButtons';
import { CStyleSheet, View } from '#/ui/common/primitives';
import { cardMetrics } from '#/ui/common/quotas/metrics';
import { Quotas } from '#/ui/common/quotas/Quotas';
import type { QuotaData } from '#/ui/common/quotas/QuotaTile';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import { Category, type CategoryProps, colorsByReward } from './Category';
import type { StoreButton, StoreCardData, StoreGoodData, StoreVisitPlan } from './records';
import { StoreAlerts } from './StoreAlerts';
import { StoreCardHeader, type StoreCardHeaderProps } from './StoreCardHeader';
import { StoreGoods } from './StoreGoods';
import { VisitPlan } from './VisitPlan';

export interface StoreProps
  extends Pick<StoreCardHeaderProps, 'onPress' | 'onLongPress' | 'onFollowPress' | 'onRemarkPress'>,
    Pick<CategoryProps, 'onCategoryPress'> {
  data: StoreCardData;
  /** A single alert rolls too. */
  loop?: boolean;
  showButtons?: boolean;
  /**
   * As the sales apps draw it: without the signed-in salesperson's own plan, remark and follow button, without goods,
   * further texts and the time that is left.
   */
  plain?: boolean;
  quotaStyle?: StyleProp<ViewStyle>;
  quotaWidth?: number;
  style?: StyleProp<ViewStyle>;
  /** Gets the plan when it is to be edited, and nothing when the merchant joins or leaves the next one. */
  onPlanPress?: (plan?: StoreVisitPlan) => void;
  onQuotaPress?: (quota: QuotaData, index: number) => void;
  onScrollBeginDrag?: (quotas: readonly QuotaData[]) => void;
  onGoodPress?: (good: StoreGoodData) => void;
  onButtonPress?: (button: StoreButton, index: number) => void;
  /** An entry under "更多", with its place there. */
  onMenuPress?: (button: StoreButton, index: number) => void;
  /** The menu opens. */
  onMorePress?: () => void;
}

type Handler = Extract<keyof StoreProps, `on${string}`>;

/** A merchant in a list. Lists are long, so a card is only drawn anew for another record, whatever its callbacks. */
export function Store(props: StoreProps) {
  const { data, loop = true, showButtons = true, plain, quotaStyle, quotaWidth } = props;
  const latest = useRef(props);
  latest.current = props;
  const content = useMemo(() => {
    const report =
      <Name extends Handler>(name: Name) =>
      (...args: Parameters<Required<StoreProps>[Name]>) =>
        (latest.current[name] as ((...given: typeof args) => void) | undefined)?.(...args);
    const { alert_info = [], company_position_maintain_info: own } = data;
    return (
      <>
        <StoreCardHeader
          type={data.tpl_type}
          data={data.base_info}
          extra={own}
          plain={plain}
          style={styles.inset}
          onPress={report('onPress')}
          onLongPress={report('onLongPress')}
          onPlanPress={report('onPlanPress')}
          onFollowPress={report('onFollowPress')}
          onRemarkPress={report('onRemarkPress')}
        />
        <StoreAlerts
          data={loop && alert_info.length === 1 ? [...alert_info, ...alert_info] : alert_info}
          plain={plain}
          style={styles.inset}
        />
        <Quotas
          data={data.data_info}
          plain={plain}
          itemStyle={quotaStyle}
          itemWidth={quotaWidth}
          onPress={report('onQuotaPress')}
          onScrollBeginDrag={report('onScrollBeginDrag')}
        />
        <Category
          data={data.business_info}
          colorsOf={plain ? colorsByReward : undefined}
          onCategoryPress={report('onCategoryPress')}
        />
        {!plain && (
          <>
            <StoreGoods data={data.goods_info} onPress={report('onGoodPress')} />
            <VisitPlan plan={own?.visit_plan_info} onPlanPress={report('onPlanPress')} />
          </>
        )}
        <View style={styles.end} />
        {showButtons && (
          <BottomButtons
            buttons={data.op_info}
            plain={plain}
            onPress={report('onButtonPress')}
            onMenuPress={report('onMenuPress')}
            onMorePress={report('onMorePress')}
          />
        )}
      </>
    );
  }, [data, loop, showButtons, plain, quotaStyle, quotaWidth]);
  return <View style={[styles.card, props.style]}>{content}</View>;
}

const { margin, padding, borderRadius } = cardMetrics;

const styles = CStyleSheet.create({
  card: {
    marginHorizontal: margin,
    marginBottom: margin,
    paddingTop: padding,
    borderRadius,
    borderWidth: CStyleSheet.hairlineWidth,
    borderColor: '$crm_separate_color2',
    backgroundColor: '$container_bg_color',
  },
  inset: { marginHorizontal: padding },
  end: { height: padding },
});
