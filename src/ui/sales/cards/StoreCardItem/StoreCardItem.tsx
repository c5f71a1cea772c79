import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { salesSpms } from '#/telemetry/sales/salesSpms';
import { clickVirtual } from '#/telemetry/sales/tracerEvents';
import type { QuotaData } from '#/ui/common/quotas/QuotaTile';
import type { TagRecord } from '#/ui/common/tags/Tag';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import { type JumpCallbacks, type JumpFields, salesServices } from '#/ui/sales/services';
import type { StoreButton, StoreCardData } from '../Store/records';
import { Store } from '../Store/Store';
import { showCopySheet } from './showCopySheet';

export interface StoreCardItemProps {
  data: StoreCardData;
  /** Whose merchant the detail page shows; otherwise whose he is by his record. */
  saleId?: Id;
  positionId?: Id;
  /** These take the place of what a press does by the record. */
  onPress?: () => void;
  onQuotaPress?: (quota: QuotaData) => void;
  onButtonPress?: () => void;
  onCategoryPress?: () => void;
  /** For all figures alike. */
  onQuotaAreaPress?: () => void;
  callBackMap?: JumpCallbacks;
  quotaWidth?: number;
  style?: StyleProp<ViewStyle>;
}

const namesOf = (tags: readonly TagRecord[] = []) => tags.map(({ name }) => name).join();

/** What every reported press tells of the merchant. The tracer itself adds whose press it was. */
function traceOf({ base_info = {}, alert_info = [], tpl_type }: StoreCardData) {
  const { assist_info, company_info, main_tag, assist_tag } = base_info;
  return {
    comp_id: assist_info?.company_id || assist_info?.poi_id,
    comp_name: company_info?.company_name,
    main_tags: namesOf(main_tag),
    tags: namesOf(assist_tag),
    is_reminder: alert_info.length > 0 ? 1 : 0,
    module_type: tpl_type,
  };
}

/** A merchant in the lists of the sales apps: opens his page, and does what his service wants done. */
export function StoreCardItem({ data, style, quotaWidth, callBackMap, ...props }: StoreCardItemProps) {
  const { assist_info, company_info } = data.base_info ?? {};

  const jump = ({ jump_type, jump_content }: JumpFields) =>
    salesServices().jumpTo({ jump_type, jump_content, callBackMap });

  /** Before the press does anything: it belongs to the page that the card stands on. */
  const trace = (click: keyof typeof salesSpms.Store, more?: object) =>
    clickVirtual('ViewVirtualStore', salesSpms.Store[click], { ...traceOf(data), ...more });

  /** `place` 1 is the row of buttons, 2 the menu at its end. */
  const traceButton = ({ name }: StoreButton, place: 1 | 2, index: number) =>
    trace('operation', { button_name: name, button_pos: String(place), button_num: index + 1 });

  const openDetail = () =>
    salesServices().goPage('ViewNewStoreDetail', {
      companyId: assist_info?.company_id,
      positionId: props.positionId || company_info?.position_id,
      saleId: isEmpty(props.saleId) ? assist_info?.bd_id : props.saleId,
    });

  function pressQuota(quota: QuotaData) {
    trace('quota', { data_name: quota.name, is_click: quota.jump_type === 'Page' ? 1 : 0 });
    if (props.onQuotaPress) props.onQuotaPress(quota);
    else if (props.onQuotaAreaPress) props.onQuotaAreaPress();
    else jump(isEmpty(quota.jump_content) ? (data.data_jump ?? {}) : quota);
  }

  return (
    <Store
      plain
      data={data}
      style={style}
      quotaWidth={quotaWidth}
      onPress={() => {
        trace('press');
        (props.onPress ?? openDetail)();
      }}
      onLongPress={showCopySheet}
      onQuotaPress={pressQuota}
      onButtonPress={(button, index) => {
        traceButton(button, 1, index);
        if (props.onButtonPress) props.onButtonPress();
        else jump(button);
      }}
      onMenuPress={(button, index) => {
        traceButton(button, 2, index);
        jump(button);
      }}
      onCategoryPress={category => (props.onCategoryPress ? props.onCategoryPress() : jump(category))}
    />
  );
}
