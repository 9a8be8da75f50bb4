import type { useForm } from '@/HOOK/useForm';
import type { ContributeActions } from '@/State/Contribute';
import type { GoodsDetailRecord } from '@/State/Goods';
import type { MediaItem } from '@/Utils/mediaItem';
import { isNil } from '@/Utils/isNilOrEmpty';
import { formatByPattern } from '@/Utils/numbers';
import { readCurrencyInput } from '@/Utils/prices';
import { required, validator } from '@/Utils/validation';

type GoodsValues = {
  name: string;
  /** With groups of digits. */
  price: string;
  content: string;
  medias: MediaItem[];
  measurementId: string;
  /** The province or city, once it is chosen from those that were found for its name. */
  adId: number | null;
  adName: string;
  currencyId: string;
};
export type GoodsForm = ReturnType<typeof useForm<GoodsValues>>;

type Given = { goods?: GoodsDetailRecord; currencyIdDefault: string };

export const mapPropsToValues = ({ goods, currencyIdDefault }: Given): GoodsValues => ({
  name: goods?.name ?? '',
  // Nobody shall send a price of 0 without having typed it.
  price: isNil(goods?.price) ? '' : formatByPattern(goods.price, '0,0[.][00]'),
  content: goods?.content ?? '',
  medias: goods?.mediaContents ?? [],
  measurementId: String(goods?.measurementId ?? ''),
  adId: goods?.administrativeDivision?.id ?? null,
  adName: goods?.administrativeDivisionName ?? '',
  currencyId: goods ? String(goods.currencyId ?? '') : currencyIdDefault,
});

export const validate = validator({
  adId: [required('create.item.price.require.region')],
  name: [required()],
  price: [required()],
  measurementId: [required()],
  currencyId: [required()],
  medias: [required()],
});

type Input = Parameters<typeof ContributeActions.createContributeItemRequest>[0];

/** Of values that have passed `validate`. */
export const formatGoodsToSubmit = (values: GoodsValues): Input => ({
  name: values.name,
  content: values.content,
  medias: values.medias,
  adId: values.adId!,
  price: readCurrencyInput(values.price) ?? 0,
  currencyId: Number(values.currencyId),
  measurementId: Number(values.measurementId),
});
