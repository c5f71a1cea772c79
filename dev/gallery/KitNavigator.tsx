import { useState } from 'react';
import { Text, View } from '#/ui/common/primitives';
import { Navigator } from '#/ui/common/tabs/Navigator';
import { Tabs } from '#/ui/common/tabs/Tabs';

const types = ['none', 'opacity', 'scroll'] as const;
const sections = { 商品: 260, 评价: 180, 详情: 420, 推荐: 120 };

/** The sections of a goods page, in each of the ways in which their tabs may behave. */
export default function KitNavigator() {
  const [chosen, choose] = useState(0);
  return (
    <>
      <Tabs type="capsule" tabs={types} onPress={(_, index) => choose(index)} style={{ margin: 12 }} />
      <Navigator
        key={chosen}
        animationType={types[chosen]}
        style={{ height: 680, flexGrow: 0, backgroundColor: '$page_bg_color' }}
        header={
          types[chosen] === 'scroll' && (
            <View style={{ height: 120, justifyContent: 'center', backgroundColor: '$primary_color' }}>
              <Text style={{ textAlign: 'center', color: '$text_color_revert' }}>店铺</Text>
            </View>
          )
        }
      >
        {Object.entries(sections).map(([label, height]) => (
          <Navigator.Item key={label} label={label} style={{ paddingTop: 8 }}>
            <View style={{ height, padding: 16, backgroundColor: '$container_bg_color' }}>
              <Text style={{ color: '$text_color', fontWeight: 'bold' }}>{label}</Text>
            </View>
          </Navigator.Item>
        ))}
      </Navigator>
    </>
  );
}
