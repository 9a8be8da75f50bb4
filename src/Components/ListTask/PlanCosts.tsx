import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';
import { getPriceText } from '@/Utils/prices';

type Props = {
  price?: number | null;
  currencyId?: number | null;
  /** Otherwise the amount stands out. */
  isLabelBold?: boolean;
};

/** What a plan is expected to cost, where somebody has said it. */
export const PlanCosts = withMemo(({ price, currencyId, isLabelBold = false }: Props) =>
  price == null ? null : (
    <KivText type={isLabelBold ? TEXT_TYPE.BUTTON_1 : TEXT_TYPE.BODY_1}>
      {`${t('common.estimated.costs')}: `}
      <KivText type={isLabelBold ? TEXT_TYPE.BODY_1 : TEXT_TYPE.BUTTON_1}>
        {getPriceText({ minPrice: price, maxPrice: price, currencyId })}
      </KivText>
    </KivText>
  ),
);
