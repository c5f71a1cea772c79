import { useEffect, useState } from 'react';
import { on } from '#/platform/events';
import { sessionInfo } from '#/shell/sales/session';
import { userWork } from '#/shell/sales/userWork';
import { WaterMark } from '#/ui/common/drawing/WaterMark';
import { Text } from '#/ui/common/primitives';

const WARNING = '敏感内容，禁止外传';

function userText() {
  const { sales_name, sales_id } = sessionInfo.app;
  return `${sales_name || WARNING}${sales_id || ''}`;
}

/** The slanted texts over all pages, until a page switches them off. */
export function SalesWaterMark() {
  const [open, setOpen] = useState(true);
  const user = userWork.useUser(userText);
  useEffect(() => on('LISTENER_WATER_MARK_CONFIG', notice => notice && setOpen(notice.open)), []);
  return (
    <WaterMark
      open={open}
      rotate={-30}
      opacity={0.18}
      renderItem={row => (
        <Text style={{ fontSize: 16, marginTop: 80, marginRight: 60, color: '$icon_color_sub' }}>
          {row % 2 === 0 ? WARNING : user}
        </Text>
      )}
    />
  );
}
