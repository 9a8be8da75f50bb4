import { pick } from '../chance.ts';

const FAMILIES = [
  'Nguyễn',
  'Trần',
  'Lê',
  'Phạm',
  'Hoàng',
  'Phan',
  'Vũ',
  'Đặng',
  'Bùi',
  'Đỗ',
  'Hồ',
  'Ngô',
  'Dương',
];

const WOMEN = {
  middles: ['Thị', 'Thu', 'Ngọc', 'Thanh', 'Khánh'],
  names: 'Hương Lan Mai Trang Thảo Nhung Hà My Yến Vy Trâm Quỳnh Ngân Phương Châu Dung Hạnh'.split(' '),
  faces: [1, 3, 5, 7, 9, 11, 12],
};

const MEN = {
  middles: ['Văn', 'Đức', 'Quang', 'Hữu', 'Gia'],
  names: 'Nam Hùng Dũng Tuấn Khoa Phúc Long Bảo Đạt Sơn Huy Thành Kiên Việt Tùng Khôi Hiếu'.split(' '),
  faces: [2, 4, 6, 8, 10],
};

/** The same person for the same number, with a name that no other number below 1000 has. */
export function makePerson(number: number) {
  const { middles, names, faces } = number % 2 ? WOMEN : MEN;
  const turn = Math.floor(number / 2);
  return {
    name: `${pick(FAMILIES, turn)} ${pick(middles, turn)} ${pick(names, turn)}`,
    gender: number % 2 ? ('FEMALE' as const) : ('MALE' as const),
    face: `person-${pick(faces, turn)}`,
  };
}
