import { useState } from 'react';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { KZModal } from '#/ui/common/KZModal';
import { CorvelPopup } from '#/ui/common/popups/CorvelPopup';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { Stepper } from '#/ui/common/Stepper';
import { KZModal as SalesModal } from '#/ui/sales/KZModal';
import { Sample } from './Sample';

const styles = CStyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  opener: { padding: 8, borderRadius: 4, backgroundColor: '$page_bg_color' },
  line: { padding: 12, color: '$text_color' },
  message: { margin: 8, padding: 16, borderRadius: 8, backgroundColor: '$container_bg_color' },
  stepper: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    padding: 24,
    backgroundColor: '$container_bg_color',
  },
  box: { width: 240, borderRadius: 8, backgroundColor: '$container_bg_color' },
});

const later = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

const lines = (count: number) => (
  <View>
    {Array.from({ length: count }, (_, index) => `第${index + 1}条`).map(line => (
      <Text key={line} style={styles.line}>
        {line}
      </Text>
    ))}
  </View>
);

const message = (
  <View style={styles.message}>
    <Text style={{ color: '$text_color' }}>仓库有3个新的取货任务</Text>
  </View>
);

const openers: Record<string, Record<string, () => void>> = {
  alert: {
    两个按钮: () =>
      KZModal.alert('提示', '确认取货后不可修改', [
        { text: '取消', style: 'cancel' },
        { text: '确定', style: { color: '$primary_color' } },
      ]),
    没有标题: () =>
      KZModal.alert('', '是否确认全部收货？', [{ text: '取消', style: 'cancel' }, { text: '确定' }]),
    没有按钮: () => KZModal.alert('当前点击的物资筐编码已经复制到剪贴板'),
    三个按钮: () =>
      KZModal.alert('您当前定位不在商户范围内', '当前定位：高新区天府大道北段1700号（1.2km）', [
        { text: '刷新定位', style: { color: '$primary_color' } },
        { text: '校准商户地址' },
        { text: '取消', style: 'cancel' },
      ]),
    上下排列: () =>
      KZModal.alert('提示', '返回键不关闭', [{ text: '稍后' }, { text: '确定' }], {
        footerDirection: 'column',
        onBackHandler: () => false,
      }),
    很长的内容: () => KZModal.alert('配送须知', lines(60)),
    等待两秒: () => KZModal.alert('提交', '成功后关闭', [{ text: '提交', onPress: () => later(2000) }]),
  },
  'prompt, operation, toast': {
    输入: () =>
      KZModal.prompt('修改比例', '请输入新的比例', ([text]) => KZModal.toast(text), [
        { keyboardType: 'numeric', placeholder: '例如 10' },
        { placeholder: '备注' },
      ]),
    操作列表: () => KZModal.operation([{ text: '拍照' }, { text: '从相册中选择' }, { text: '删除' }]),
    返回键不关闭: () => KZModal.operation([{ text: '继续' }], { onBackHandler: () => false }),
    提示: () => KZModal.toast('最多可选择31天'),
  },
  popup: {
    底部: () => KZModal.popup({ title: '请选择联系电话', left: '取消', content: lines(4) }),
    默认标题: () => KZModal.popup({ content: '内容' }),
    图标: () =>
      KZModal.popup({ title: '分享到', right: <CommonIcon name="ic_close" size={16} />, content: lines(3) }),
    没有标题栏: () => KZModal.popup({ header: <View />, content: lines(3) }),
  },
  popupM: {
    卡片: () => KZModal.popupM({ content: lines(4), closable: true, buttonText: '知道了' }),
    文字: () => KZModal.popupM({ content: '数据每天早上更新', closable: true }),
  },
  'popupSimple, popupCenter': {
    从上面: () => KZModal.popupSimple({ content: lines(3) }),
    从下面: () => KZModal.popupSimple({ content: lines(3), animationType: 'slide-up' }),
    居中: () => KZModal.popupCenter({ content: message, animationType: 'fade' }),
    不挡住页面: () =>
      SalesModal.popupSimple({
        content: message,
        downOffset: 140,
        awaysOpacity: true,
        boxPointerEvents: 'box-none',
        maskPointerEvents: 'none',
        style: { backgroundColor: '#FFFFFF00' },
      }),
  },
};

function Opener({ name, onPress }: { name: string; onPress: () => void }) {
  return (
    <TouchableOpacity style={styles.opener} onPress={onPress}>
      <Text style={{ color: '$text_color' }}>{name}</Text>
    </TouchableOpacity>
  );
}

function InPage() {
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  return (
    <>
      <Opener name="打开" onPress={() => setVisible(true)} />
      <KZModal visible={visible} animationType="none" maskClosable onClose={close}>
        <View style={styles.box}>{lines(3)}</View>
      </KZModal>
    </>
  );
}

function InBasePopup() {
  const [visible, setVisible] = useState(false);
  const [count, setCount] = useState(3);
  return (
    <>
      <Opener name={`缺货${count}件`} onPress={() => setVisible(true)} />
      <CorvelPopup visible={visible} position="bottom" onClose={() => setVisible(false)}>
        <View style={styles.stepper}>
          <Text style={{ color: '$text_color' }}>缺货数量</Text>
          <Stepper value={count} onChange={setCount} styles={{ normalText: { color: '$primary_color' } }} />
        </View>
      </CorvelPopup>
    </>
  );
}

export default function KitPopups() {
  return (
    <>
      {Object.entries(openers).map(([name, group]) => (
        <Sample key={name} name={`KZModal.${name}`}>
          <View style={styles.row}>
            {Object.entries(group).map(([label, open]) => (
              <Opener key={label} name={label} onPress={open} />
            ))}
          </View>
        </Sample>
      ))}
      <Sample name="CorvelPopup, Stepper">
        <View style={styles.row}>
          <InBasePopup />
        </View>
      </Sample>
      <Sample name="KZModal">
        <View style={styles.row}>
          <InPage />
        </View>
      </Sample>
    </>
  );
}
