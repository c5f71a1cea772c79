import { useState } from 'react';
import { NoticeBar, SearchBar } from '#/ui/common/rows/bars';
import { Cell, CellGroup } from '#/ui/common/rows/cells';
import { ListItem } from '#/ui/common/rows/ListItem';
import { DeletableTagRow } from '#/ui/common/tags/DeletableTags';
import { Sample } from './Sample';

function Tags() {
  const [tags, setTags] = useState(
    ['送货晚了', '少货', '包装破损', '商品不新鲜', '司机态度不好'].map(label => ({ label })),
  );
  return (
    <DeletableTagRow
      data={tags}
      style={{ padding: 12 }}
      onPressItem={({ label }) => console.log(label)}
      onPressDelete={({ items }) => setTags(items)}
    />
  );
}

function Search() {
  const [text, setText] = useState('');
  return <SearchBar value={text} onChange={setText} clearable showRightTextButton />;
}

export default function KitRows() {
  return (
    <>
      <Sample name="ListItem">
        <ListItem prefix="请假类型" placehold="请选择请假类型" required clickable onPress={() => {}} />
        <ListItem prefix="开始时间" value="2024-05-06 08:30" required clickable />
        <ListItem prefix="目的地城市" value="成都" />
        <ListItem prefix="名字很长的标签放不下" value="很长的内容会换行，标签和内容都不会被挤出屏幕" />
        <ListItem
          title="金额"
          value={12.5}
          valueAlign="right"
          styles={{ valueText: { color: '$warning_color' } }}
        />
      </Sample>
      <Sample name="CellGroup, Cell">
        <CellGroup>
          <Cell
            title="余额"
            value="¥128.00"
            rightIcon="icon_right_outlined"
            rightIconColor="$text_color_sub"
          />
          <Cell title="银行卡" value="尾号 6225" styles={{ valueText: { color: '$primary_color' } }} />
        </CellGroup>
      </Sample>
      <Sample name="SearchBar">
        <Search />
        <SearchBar placeholder="搜索商户" style={{ backgroundColor: '$page_bg_color' }} />
      </Sample>
      <Sample name="NoticeBar">
        <NoticeBar text="今天18:00后不能修改订单" style={{ backgroundColor: '$crm_notice_color' }} />
        <NoticeBar type="error" text={['3个商户还没有签收', '2个筐没有归还']} scrollDirection="vertical" />
      </Sample>
      <Sample name="DeletableTagRow">
        <Tags />
      </Sample>
    </>
  );
}
