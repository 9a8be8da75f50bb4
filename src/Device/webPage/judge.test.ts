import { judge } from './judge';

const PAGE = 'https://www.tavuro.test/terms?l=vi';

test.each([
  ['https://tavuro.test/privacy', false, 'inside'],
  ['HTTP://TAVURO.test', false, 'inside'],
  ['https://other.test/', false, 'browser'],
  ['https://tavuro.test@other.test/', false, 'browser'],
  ['https://tavuro.test.other.test/', false, 'browser'],
  ['tel:113', false, 'nowhere'],
  ['intent://scan/#Intent;scheme=https;end', false, 'nowhere'],
  ['javascript:alert(1)', false, 'nowhere'],
  ['https://videos.test/embed', true, 'inside'],
  ['about:srcdoc', true, 'inside'],
  ['tel:113', true, 'nowhere'],
])('%s (in a frame: %s) opens %s', (address, isFrame, place) =>
  expect(judge(address, PAGE, isFrame)).toBe(place),
);
