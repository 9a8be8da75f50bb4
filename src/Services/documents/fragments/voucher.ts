import { graphql, type ResultOf } from '../graphql';
import { ADDRESS } from './selections';

const VOUCHER_PLACE = `
  id
  name
  verifyStatus
  location {
    id
    userAddress
    country
    ${ADDRESS}
  }
`;

export const VOUCHER_LOCATION_FULL_FIELDS = graphql(`
  fragment VoucherLocationFullFields on VoucherLocationWithRelationsGraphql {
    id
    type
    whereId
    foodId
    drinkId
    stayId
    spaId
    locationName
    locationAddress
    spa {
      ${VOUCHER_PLACE}
    }
    where {
      ${VOUCHER_PLACE}
    }
    drink {
      ${VOUCHER_PLACE}
    }
    food {
      ${VOUCHER_PLACE}
    }
    stay {
      ${VOUCHER_PLACE}
    }
  }
`);
export type ServerVoucherLocation = ResultOf<typeof VOUCHER_LOCATION_FULL_FIELDS>;

export const VOUCHER_FULL_FIELDS = graphql(
  `
    fragment VoucherFullFields on VoucherWithRelationsGraphql {
      id
      name
      typeOfVoucher
      verifyStatus
      startTime
      endTime
      guide
      condition
      hashtag
      phone
      countryId
      country {
        id
        name
        code
        mediaContents {
          url
          urlBlur
          urlTiny
          urlBackground
        }
      }
      areaLevel2 {
        id
        code
        name
      }
      mediaContents {
        id
        url
        urlBackground
        urlBlur
        metadata
        resourceType
      }
      creator {
        id
        name
        avatar {
          id
          urlTiny
          urlBlur
        }
      }
      bookmarks {
        id
      }
      voucherLocations {
        ...VoucherLocationFullFields
      }
    }
  `,
  [VOUCHER_LOCATION_FULL_FIELDS],
);
export type ServerVoucher = ResultOf<typeof VOUCHER_FULL_FIELDS>;
