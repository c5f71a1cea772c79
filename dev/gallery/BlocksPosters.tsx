/*
 * Shows a poster that can be shared and numbers that count up. The poster's ways of sharing and
 * the handler for them come from popupBottomToShare, while the counters are started by hand
 * through refs.
 */
import { useRef } from 'react';
import { CountUpNumber } from '#/features/sales/blocks/CountUpNumber';
import { PosterPage } from '#/features/sales/blocks/poster/PosterPage';
import { ShareablePoster } from '#/features/sales/blocks/poster/ShareablePoster';
import { items, onPress } from '#/shell/common/share/popupBottomToShare';
import type { CountUpHandle } from '#/ui/common/display/CountUp';
import { Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { Sample } from './Sample';

function Counting() {
  // One ref per number, because starting is a call on the component's handle and not a prop.
  const [once, again] = [useRef<CountUpHandle>(null), useRef<CountUpHandle>(null)];
  // One press starts both. The optional calls do nothing for a number that is not mounted.
  const count = () => {
    once.current?.startAnimation();
    again.current?.startAnimation();
  };
  // The numbers lie inside the touchable, so pressing them starts the count just as pressing the
  // text does. Only the second sets loadOneTime to false and asks for two decimals.
  return (
    <TouchableOpacity style={{ flexDirection: 'row', gap: 24 }} onPress={count}>
      <CountUpNumber ref={once} finalValue={99.6} />
      <CountUpNumber ref={again} finalValue={12.5} toFixed={2} loadOneTime={false} />
      <Text style={{ color: '#3072F6' }}>开始</Text>
    </TouchableOpacity>
  );
}

/** What salespeople share of their work. */
export default function BlocksPosters() {
  // The page is held in a frame 480 high, since it stands inside a sample; the poster in it is 400
  // high.
  return (
    <>
      <Sample name="PosterPage, ShareablePoster">
        <View style={{ height: 480, marginHorizontal: -12 }}>
          <PosterPage title="分享战绩" color="#1f1f29" onClose={() => console.log('close')}>
            <ShareablePoster ways={items} share={onPress}>
              <View style={{ height: 400, padding: 24, backgroundColor: '#8f2a22' }}>
                <Text style={{ fontSize: 24, color: '#FFFFFF' }}>本月新开商户 15 家</Text>
              </View>
            </ShareablePoster>
          </PosterPage>
        </View>
      </Sample>
      <Sample name="CountUpNumber">
        <Counting />
      </Sample>
    </>
  );
}
