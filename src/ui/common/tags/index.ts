export { DeletableTag, DeletableTagRow } from './DeletableTags';
export { Tag, type TagProps, type TagRecord, Tags, type TagsProps } from './Tag';
export { TagText, type TagTextProps } from './TagText';
export { WordMix, type WordMixProps, type WordPiece } from './WordMix';
