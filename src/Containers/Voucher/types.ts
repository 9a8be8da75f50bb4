import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import type { TypeOfVoucherEnum } from '@/Config/placeTypes';
import type { Area } from '@/State/GeneralInformation';
import type { CountryRecord } from '@/State/HomeSearch';
import type { PlaceIds } from '@/State/Location';
import type { MediaItem } from '@/Utils/mediaItem';

/** A place of the app. `id` is the entry's own: the server gets that of its kind. */
export type SystemPlace = PlaceIds & {
  id: string | number;
  locationType?: MAIN_LOCATION_TYPE | null;
  name?: string | null;
  address?: string | null;
};

/** A place that the creator types in. */
export type OtherPlace = { id: string; name: string; address: string };

export type VoucherFormValues = {
  name: string;
  country?: CountryRecord;
  typeOfVoucher: TypeOfVoucherEnum[];
  /** As typed: "DD/MM/YYYY". */
  startTime: string;
  endTime: string;
  medias: MediaItem[];
  systemLocationList: SystemPlace[];
  areaList: Area[];
  otherLocations: OtherPlace[];
  guide: string;
  condition: string;
  hashtag: string;
  phone: string;
};
