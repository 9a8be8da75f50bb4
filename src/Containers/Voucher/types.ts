import type { TypeOfVoucherEnum } from '@/Config/placeTypes';
import type { ParamsOf } from '@/Navigation/service';
import type { Area } from '@/State/GeneralInformation';
import type { CountryRecord } from '@/State/HomeSearch';
import type { MediaItem } from '@/Utils/mediaItem';

/** A place of the app. `id` is the entry's own: the server gets that of its kind. */
export type SystemPlace = ParamsOf<'CHOOSE_TAVURO_LOCATION'>['currentLocationList'][number];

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
