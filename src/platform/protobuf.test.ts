/*
 * Checks `encode` against protobufjs: a decoder built from an equivalent schema reads the bytes,
 * and the result is compared with the record that went in. The field numbers and types of the
 * tables and of the schema text must agree.
 */
import protobuf from 'protobufjs';
import { expect, test } from 'vitest';
import { encode, type Message } from './protobuf';

/**
 * Number 16 is the first whose tag takes two bytes, as 16 * 8 = 128 exceeds 127.
 */
const item: Message = { id: [1, 'int32'], time: [2, 'int64'], text: [3, 'string'], on: [16, 'bool'] };
const list: Message = { item: [1, item], other: [2, item] };

const { root } = protobuf.parse(`
  syntax = "proto3";
  message Item { optional int32 id = 1; optional int64 time = 2; optional string text = 3; optional bool on = 16; }
  message List { repeated Item item = 1; repeated Item other = 2; }`);
const List = root.lookupType('List');
const decode = (record: object) => List.toObject(List.decode(encode(list, record)), { longs: Number });

test('a published decoder reads what is written', () => {
  const items = [
    { id: 0, time: 0, text: '司机 🚚', on: false },
    { id: 127, time: 1_700_000_000_123, text: 'x'.repeat(300), on: true },
    { id: 2 ** 31 - 1, time: Number.MAX_SAFE_INTEGER },
    { id: -1, time: -1 },
    { id: -(2 ** 31), time: -(2 ** 40) - 5 },
    {},
  ];
  expect(decode({ item: items, other: [{ id: 128 }] })).toEqual({ item: items, other: [{ id: 128 }] });
});

test('texts that read as numbers become numbers; what a field can not hold is left out', () => {
  // '1800 MHz' gives NaN and '1' is no boolean, so both fields go; below, 2 ** 31 is one too many
  // for int32.
  const odd = { id: '12', time: '1800 MHz', text: 5, on: '1', unknown: 1 };
  expect(decode({ item: [odd, { id: 2 ** 31, time: 1e300, text: null }] })).toEqual({
    item: [{ id: 12, text: '5' }, {}],
  });
});
