import { isEmpty } from '#/platform/functions';
import { Button } from '#/ui/common/Button';
import { CStyleSheet, FastImage, Text, View } from '#/ui/common/primitives';
import { colors } from '../../../common/theme/colors';
import { Audio, type AudioProps } from './Audio';

interface PushButton {
  content?: string;
  color?: string;
  bg_color?: string;
  /** Reported when it is pressed. */
  type?: string;
}

/** What a push message shows of itself. */
export interface PushPanel {
  header?: { icon?: string; title?: string; color?: string };
  body?: { title?: string; content?: string; time?: string };
  bottom?: { button?: readonly PushButton[] };
}

interface DropMsgProps<Message extends { panel?: unknown }> {
  item: Message;
  /** A panel of its own with buttons, a part of a page, or a row of a list. */
  type?: 'alert' | 'embed' | 'list';
  contentLines?: number;
  /** Adds a player. */
  audio?: AudioProps;
  showTime?: boolean;
  /** Gets the type of the pressed button: "cancel" if it has none. */
  onPress?: (item: Message, type: string) => void;
  onPressControl?: () => void;
}

const PLAIN = colors.white;
const onlyButton: PushButton = { bg_color: PLAIN, content: '我知道了' };

/** A push message. */
export function DropMsg<Message extends { panel?: unknown }>(props: DropMsgProps<Message>) {
  const { item, type = 'alert', contentLines = 2, audio, showTime = true } = props;
  const { header = {}, body = {}, bottom } = (item.panel ?? {}) as PushPanel;
  const [isAlert, isEmbedded, isListed] = [type === 'alert', type === 'embed', type === 'list'];
  const buttons = isEmpty(bottom?.button) ? [onlyButton] : (bottom?.button ?? []);
  const below = isEmbedded && styles.embedded;

  return (
    <View style={[styles.panel, isAlert && styles.floating]}>
      <View style={styles.header}>
        {!isEmbedded && !isEmpty(header.icon) && (
          <FastImage source={{ uri: header.icon }} style={styles.icon} />
        )}
        <Text
          numberOfLines={1}
          style={[styles.title, !isEmbedded && { color: header.color || '$primary_color' }]}
        >
          {isEmbedded ? body.title : header.title}
        </Text>
        {isListed && <Text style={styles.hint}>{body.time}</Text>}
      </View>
      {showTime && !isListed && !isEmpty(body.time) && (
        <Text numberOfLines={2} style={[styles.hint, { marginTop: 5 }, below]}>
          {body.time}
        </Text>
      )}
      {!isEmbedded && !isEmpty(body.title) && (
        <Text numberOfLines={1} style={[styles.subtitle, isListed && { marginTop: 14 }]}>
          {body.title}
        </Text>
      )}
      {!isEmpty(body.content) && (
        <Text
          numberOfLines={contentLines}
          style={[styles.hint, styles.content, isListed && { marginTop: 10 }, below]}
        >
          {body.content}
        </Text>
      )}
      {audio && (
        <Audio onPressControl={props.onPressControl} {...audio} style={{ marginTop: isListed ? 8 : 13 }} />
      )}
      {isAlert && (
        <View style={styles.buttons}>
          {buttons.map(({ content, color, bg_color, type: pressed }, index) => (
            <Button
              // biome-ignore lint/suspicious/noArrayIndexKey: a button is its place
              key={index}
              type="normal"
              style={[styles.button, bg_color === PLAIN ? styles.plain : { backgroundColor: bg_color }]}
              textStyle={{ color: color || '$text_color' }}
              onPress={() => props.onPress?.(item, pressed || 'cancel')}
            >
              {content}
            </Button>
          ))}
        </View>
      )}
    </View>
  );
}

const title = { fontSize: '$font_size_md', color: '$text_color' } as const;

const styles = CStyleSheet.create({
  panel: { paddingHorizontal: 16, paddingBottom: 16, backgroundColor: '$container_bg_color' },
  floating: { borderRadius: 4, boxShadow: '0 0 4px rgba(51, 51, 51, 0.15)' },
  header: { flexDirection: 'row', alignItems: 'center', marginTop: 16 },
  icon: { width: 20, height: 20, marginRight: 8, borderRadius: 2 },
  title: { ...title, flex: 1 },
  subtitle: { ...title, marginTop: 8, fontWeight: '500' },
  hint: { fontSize: '$font_size_hint', color: '$text_color_sub' },
  content: { marginTop: 8, lineHeight: 17 },
  embedded: { marginTop: 10, fontWeight: 'normal' },
  buttons: { flexDirection: 'row', gap: 8, marginTop: 13 },
  button: { flex: 1, height: 32 },
  plain: { borderWidth: 1, borderColor: '$border_color', backgroundColor: '$container_bg_color' },
});

export { Audio, type AudioProps } from './Audio';
