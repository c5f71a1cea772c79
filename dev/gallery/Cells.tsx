import { Text, View } from 'react-native';
import { Cell, CellGroup } from '#/corvel';
import { Sample } from './Sample';

const press = () => console.log('pressed');

export default function Cells() {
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
    </>
  );
}
