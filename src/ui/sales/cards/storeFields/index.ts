export { Location, type LocationProps } from './Location';
export { Phone, type PhoneProps } from './Phone';
export { Quota, type QuotaProps } from './Quota';
export { ROLE_TAG, RoleTag, type RoleTagProps } from './RoleTag';
export { type StoreTag, Tag, type TagProps, Tags, type TagsProps } from './Tag';
export { Title, type TitleProps } from './Title';
