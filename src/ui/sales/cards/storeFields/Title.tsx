/*
 * Shows a merchant's name between optional tags, with the id below. As an observer it draws again
 * when an observable field of `info` that it reads changes.
 */
import { observer } from 'mobx-react';
import type { ReactElement } from 'react';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { colors } from '../../../common/theme/colors';
import { showCopySheet } from '../StoreCardItem/showCopySheet';

interface TitleProps {
  /**
   * The whole object goes to `showCopySheet` on a long press, not just the two texts.
   */
  info: { comp_name?: string; comp_id?: number | string };
  onPress?: () => void;
  /** Before the name, and after it. */
  verifyTag?: ReactElement;
  /**
   * Built by the caller, so observables read while creating it are tracked there, not here.
   */
  tags?: ReactElement;
}

/** A merchant's name and id; a long press copies them. */
export const Title = observer(({ info, onPress, verifyTag, tags }: TitleProps) => (
  <TouchableOpacity activeOpacity={1} onPress={onPress} onLongPress={() => showCopySheet(info)}>
    <View style={styles.row}>
      {verifyTag}
      <Text numberOfLines={1} style={styles.name}>
        {info.comp_name}
      </Text>
      {tags}
    </View>
    <Text style={styles.id}>{info.comp_id}</Text>
  </TouchableOpacity>
));

/**
 * Only the name shrinks, which leaves room for the tags.
 */
const styles = CStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, fontSize: 18, fontWeight: 'bold', color: colors.ink },
  id: { marginTop: 4, fontSize: 14, color: colors.grey },
});
