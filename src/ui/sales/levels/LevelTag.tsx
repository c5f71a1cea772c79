import { Tag, type TagProps } from '../cards/storeFields/Tag';
import { tagColor } from './colors';

interface LevelTagProps extends Omit<TagProps, 'rectangle'> {
  level?: string;
}

/** A label on a level's colour, which names the level if it has no text of its own. */
export const LevelTag = ({ level, text, style, ...tag }: LevelTagProps) => (
  <Tag
    {...tag}
    rectangle={false}
    text={text || level}
    style={[{ backgroundColor: tagColor(level) }, style]}
  />
);
