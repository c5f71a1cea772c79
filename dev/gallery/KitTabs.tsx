import { CommonIcon } from '#/common-components/icons';
import { View } from '#/common-components/primitives';
import { RunningLamp } from '#/common-components/RunningLamp';
import { Sample } from './Sample';

const notices = ['今日 18 点后一号仓暂停收货', '雨天路滑，请保持车距', '交款前请核对现金'];
const press = (...report: unknown[]) => console.log(...report);

export default function KitTabs() {
  return (
    <Sample name="RunningLamp: rolling, rolling down with icons, one line">
      <View style={{ gap: 8 }}>
        <RunningLamp
          data={notices}
          height={28}
          renderEnd={() => <CommonIcon name="ic_arrow_right" size={14} />}
          onClick={press}
        />
        <RunningLamp
          data={notices}
          height={28}
          direction="down"
          headers={notices.map(notice => (
            <CommonIcon key={notice} name="ic_notice" size={14} style={{ marginRight: 4 }} />
          ))}
        />
        <RunningLamp horizontal data={notices} width={351} height={28} onClick={press} />
      </View>
    </Sample>
  );
}
