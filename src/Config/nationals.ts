type National = { code: string; name: string };

const nationals: National[] = Object.entries({
  US: 'American',
  AU: 'Australian',
  BR: 'Brazilian',
  GB: 'British',
  MM: 'Burmese',
  KH: 'Cambodian',
  CA: 'Canadian',
  CN: 'Chinese',
  NL: 'Dutch',
  FR: 'French',
  DE: 'German',
  IN: 'Indian',
  ID: 'Indonesian',
  IT: 'Italian',
  JP: 'Japanese',
  KR: 'Korean',
  LA: 'Laotian',
  MY: 'Malaysian',
  NZ: 'New Zealander',
  PH: 'Filipino',
  RU: 'Russian',
  SG: 'Singaporean',
  ES: 'Spanish',
  TW: 'Taiwanese',
  TH: 'Thai',
  VN: 'Vietnamese',
}).map(([code, name]) => ({ code, name }));

/** The nationalities with this code and with this text in their name; an empty one leaves all. */
export const getNationals = ({ code = '', name = '' }: Partial<National> = {}): National[] =>
  nationals.filter(
    (national) =>
      (!code || national.code === code.toUpperCase()) &&
      national.name.toLowerCase().includes(name.toLowerCase()),
  );
