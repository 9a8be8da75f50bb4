import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';
import { getPriceText } from '@/Utils/prices';

type Props = { price?: number | null; currencyId?: number | null };

/** What a plan is expected to cost, where somebody has said it. */
export const PlanCosts = withMemo(({ price, currencyId }: Props) =>
  price == null ? null : (
    <KivText>
      {`${t('common.estimated.costs')}: `}
      <KivText type={TEXT_TYPE.BUTTON_1}>
        {getPriceText({ minPrice: price, maxPrice: price, currencyId })}
      </KivText>
    </KivText>
  ),
);
