/** In the order in which the service counts them. */
export const categories = [
  { title: '待办', icon: 'icon/icon_message_daiban' },
  { title: '通知', icon: 'icon/icon_message_tongzhi' },
  { title: '公告', icon: 'icon/icon_message_gonggao' },
];
