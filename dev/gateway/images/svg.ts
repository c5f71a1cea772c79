import { icons } from '@iconify-json/ph';

export const svg = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" font-family="sans-serif">${body}</svg>`;

export const icon = (name: string, color: string) =>
  svg(256, 256, `<g color="${color}">${icons.icons[name].body}</g>`);
