const names = ['韩志远', '吕春梅', '马国庆', '白雪松', '段红霞', '任建军', '贺小龙', '龚秀英'];
const cars = ['金杯面包车', '依维柯', '厢式货车'];

/** Drivers who look after the deliveries of the sales apps' merchants. */
export const stewards = Array.from({ length: 24 }, (_, index) => ({
  number: `G${70200 + index}`,
  name: `${names[index % names.length]}${index < names.length ? '' : Math.floor(index / names.length) + 1}`,
  phone: `137000${20000 + index}`,
  picture: `icon/avatar_${index % 6}`,
  car: cars[index % cars.length],
  star: 5 - (index % 4),
  services: 60 + ((index * 37) % 90),
  /** Looks after as many merchants as he can. */
  isFull: index % 7 === 3,
}));
