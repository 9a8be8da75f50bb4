import { column, makeGridLayout, row, tile } from './gridLayout';

export { Layout1 } from './Layout1';

export const Layout2 = makeGridLayout(row(1, tile(0), tile(1)), 2, 'pair');

export const Layout3 = makeGridLayout(column(1, tile(0, 4), row(3, tile(1), tile(2))), 3);

export const Layout4 = makeGridLayout(
  column(1, row(1, tile(0, 3), tile(1, 2)), row(1, tile(2, 2), tile(3, 3))),
  4,
);

export const Layout5 = makeGridLayout(
  column(1, row(3, tile(0), tile(1)), row(4, tile(2), column(1, tile(3), tile(4)))),
  5,
);

export const Layout6 = makeGridLayout(
  column(1, row(5, tile(0), column(1, tile(1), tile(2))), row(2, tile(3), tile(4), tile(5))),
  6,
);

export const Layout7 = makeGridLayout(
  column(
    1,
    row(3, tile(0), tile(1)),
    row(4, tile(2), column(3, row(1, tile(3), tile(4)), row(1, tile(5), tile(6)))),
  ),
  7,
);
