import config from '#config';

/** The address of a text that drivers have to know, such as the rules of a service. */
export const richTextUrl = (id: string) => `${config.RICH_TEXT_URL}/richText/${id}`;
