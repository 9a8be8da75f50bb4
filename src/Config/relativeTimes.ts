/** Settings of the date library. The past form is the bare duration, without a word for "ago". */
export const configLocaleEN = {
  relativeTime: {
    future: 'in %s',
    past: '%s',
    s: 'a few seconds',
    ss: '%s seconds',
    m: 'about a minute',
    mm: '%d minutes',
    h: 'about an hour',
    hh: '%d hours',
    d: 'about a day',
    dd: '%d days',
    M: 'about a month',
    MM: '%d months',
    y: 'about a year',
    yy: '%d years',
  },
};

const months = Array.from({ length: 12 }, (_, i) => i + 1);

export const configLocaleVN = {
  months: months.map((month) => `Tháng ${month}`),
  monthsShort: months.map((month) => `Thg ${month}`),
  relativeTime: {
    future: 'trong %s',
    past: '%s',
    s: 'khoảng vài giây',
    ss: '%s giây',
    m: 'khoảng 1 phút',
    mm: '%d phút',
    h: 'khoảng 1 giờ',
    hh: '%d giờ',
    d: 'khoảng 1 ngày',
    dd: '%d ngày',
    M: 'khoảng 1 tháng',
    MM: '%d tháng',
    y: 'khoảng 1 năm',
    yy: '%d năm',
  },
};
