import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { ACCESS_TYPE_ICON_JSON, type ACCESS_TYPE } from '@/Config/posts';
import { PLAN_STATUS } from '@/Config/plans';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { PlanRecord } from '@/State/Plan';
import { Colors, Size, TEXT_TYPE } from '@/Themes';
import { isPlural } from '@/Utils/textFormat';

const useStyles = getStylesHook({
  audience: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 4,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors.azureRadiance,
  },
});

const BESIDE = { top: 10, bottom: 10 };

/** "3 days" */
export const getDaysText = (totalDay?: number | null) =>
  isPlural(totalDay ?? 0, t('common.day').toLowerCase());

type Props = {
  plan: Partial<Pick<PlanRecord, 'accessType' | 'status'>>;
  isOwner: boolean;
  onPress: () => void;
};

/** Who sees the plan, which its owner changes with a press; a draft is only marked as such. */
export const PlanAudience = withMemo(({ plan, isOwner, onPress }: Props) => {
  const { styles, dynamicColors } = useStyles();
  const { accessType, status } = plan;
  if (status === PLAN_STATUS.DRAFT)
    return (
      <KivText type={TEXT_TYPE.TIPS_1} color={dynamicColors.gray}>
        {t('common.incomplete')}
      </KivText>
    );
  if (!isOwner || !accessType) return null;
  const look = { size: Size.font14, color: dynamicColors.azureRadiance, 'aria-hidden': true };
  return (
    <ButtonPreventDoubleClick
      hitSlop={BESIDE}
      accessibilityLabel={t('common.change.privacy.setting')}
      style={styles.audience}
      onPress={onPress}
    >
      <KivIcon name={ACCESS_TYPE_ICON_JSON[accessType as ACCESS_TYPE]} {...look} />
      <KivIcon name="down" {...look} />
    </ButtonPreventDoubleClick>
  );
});
