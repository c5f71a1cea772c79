import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { Clipboard } from '#/platform/ui/clipboard';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';

const MAX_LENGTH = 100;

/** A text to send along with the poster: one of those that the service offers, as the salesperson changes it. */
export function CopyBox({ texts = [] }: { texts?: readonly string[] }) {
  const [index, setIndex] = useState(0);
  const [content, setContent] = useState(texts[0] ?? '');

  const showNext = () => {
    if (!texts.length) return;
    const next = (index + 1) % texts.length;
    setIndex(next);
    setContent(texts[next]);
  };
  const copy = () => {
    Clipboard.setString(content);
    nativeBridge.showToast('已复制到剪切板');
  };

  return (
    <View style={styles.panel}>
      <Text style={styles.title}>复制文案，分享海报</Text>
      <View style={styles.box}>
        <TextInput
          multiline
          maxLength={MAX_LENGTH}
          accessibilityLabel="文案"
          value={content}
          onChangeText={setContent}
          style={styles.input}
        />
        <View style={styles.buttons}>
          <IconButton label="换一条" icon="icon/new/icon_refresh" size={22} hitSlop={8} onPress={showNext} />
          <IconButton label="复制" icon="icon/new/icon_copy" size={22} hitSlop={8} onPress={copy} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 16, backgroundColor: colors.white },
  title: { marginVertical: 20, fontSize: 14, textAlign: 'center', color: colors.grey },
  box: { height: 124, padding: 8, borderRadius: 4, backgroundColor: colors.ground },
  input: { flex: 1, padding: 0, fontSize: 14, lineHeight: 20, color: colors.ink },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 20 },
});
