/*
 * Shows cells, cell groups and icon grids in the layouts they are meant for. The cells are written
 * out one by one, because each tries another mix of props, while the grids all draw the same six
 * tools and differ only in the layout props they are given. No state is held, and every press
 * writes the same word to the console.
 */
import { Text, View } from 'react-native';
import { Cell } from '#/ui/base/Cell/Cell';
import { CellGroup } from '#/ui/base/Cell/CellGroup';
import { GridItem } from '#/ui/base/GridLayout/GridItem';
import { GridLayout, type GridLayoutProps } from '#/ui/base/GridLayout/GridLayout';
import { Icon } from '#/ui/base/icons/Icon';
import type { IconName } from '#/ui/base/icons/iconSvgMap';
import { Sample } from './Sample';

const press = () => console.log('pressed');

/**
 * The tuple type keeps text and icon apart when they are destructured and lets the compiler check
 * each icon name. The text doubles as the React key, so it must stay unique.
 */
const tools: [string, IconName][] = [
  ['拍照', 'icon_camera_outlined'],
  ['定位', 'icon_location_outlined'],
  ['消息', 'icon_message_outlined'],
  ['账单', 'icon_file_outlined'],
  ['设置', 'icon_setting_outlined'],
  ['我的', 'icon_user_outlined'],
];

/**
 * Props go straight on to GridLayout, so each sample changes the layout and not the content. Six
 * items fill two rows at three columns and three rows at two, leaving no gap at the end.
 */
const Tools = (props: GridLayoutProps) => (
  <GridLayout {...props}>
    {tools.map(([text, icon]) => (
      <GridItem key={text} text={text} renderContent={<Icon icon={icon} size={24} />} onPress={press} />
    ))}
  </GridLayout>
);

export default function Cells() {
  // The long values and titles are there to make text wrap. In the first CellGroup, {null} stands
  // for a child left out by a condition, and the last cell sets size sm against the group's lg to
  // show which one wins. The grid with a gutter lies in a coloured box with hidden overflow, so
  // the gaps stand out and anything reaching past the edge is cut off.
  return (
    <>
      <Sample name="Cell, sm and lg">
        <View style={{ gap: 8 }}>
          <Cell title="取货仓库" value="浦东一号仓" />
          <Cell
            title="取货仓库"
            value="浦东一号仓"
            rightIcon="icon_right_outlined"
            onPress={press}
            size="lg"
          />
          <Cell title="联系人" subTitle="仓库主管" value="王建国" subValue="138 0000 0000" border />
          <Cell
            title="司机备注"
            value="请从东门进入，装卸区在三号楼后面，到达后先在门岗登记并领取临时通行证"
          />
          <Cell
            title="司机备注"
            valueAlign="left"
            value="左对齐"
            rightIcon="icon_right_outlined"
            border
            fill
          />
          <Cell
            titleWidthType="auto"
            leftIcon="icon_camera_outlined"
            leftIconColor="#15BB5C"
            title="很长的标题会在给数值留出地方之后换行显示，最多两行"
            value="已上传"
          />
          <Cell title="插槽" valueSlot={<Text style={{ textAlign: 'right' }}>valueSlot</Text>} />
          <Cell>
            <Text>children</Text>
          </Cell>
        </View>
      </Sample>
      <Sample name="CellGroup">
        <CellGroup size="lg">
          <Cell title="订单号" value="PS20240131001" />
          <Cell title="送达时间" value="今天 18:00 前" rightIcon="icon_right_outlined" onPress={press} />
          {null}
          <Cell title="小号单元格" size="sm" value="自己的尺寸优先" />
        </CellGroup>
        <CellGroup fill>
          <Cell title="件数" value={12} />
          <Cell title="重量" value="86 千克" />
        </CellGroup>
      </Sample>
      <Sample name="GridLayout: plain, with lines, with gaps, in a row">
        <Tools />
        <Tools columnNum={3} border={1} borderColor="#D9D9D9" />
        <View style={{ backgroundColor: '#E6F7FF', overflow: 'hidden' }}>
          <Tools columnNum={3} gutter={8} />
        </View>
        <Tools columnNum={2} direction="row" border={0.5} />
      </Sample>
    </>
  );
}
