import { FORMAT_MM_YYYY } from '@/Config/dates';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { ScreenOf } from '@/Navigation/service';
import { formatDate, getStartAndEndMonthUTC } from '@/Utils/dates';

import { formatDay } from '../components/ListPostsDetail';
import { PostGroupsScreen } from '../components/PostGroupsScreen';
import { usePostsByDay } from '../components/usePostGroups';

type Props = ScreenOf<'PROFILE_POST_TIME_DETAIL'>;

/** The user's posts of one month, by day. */
export const ProfilePostTimeDetail = withMemo(({ route }: Props) => {
  const month = route.params?.startTime;
  const { startMonth, endMonth } = getStartAndEndMonthUTC(month, FORMAT_MM_YYYY);
  const pages = usePostsByDay(startMonth, endMonth);
  return (
    <PostGroupsScreen
      title={formatDate(month, t('FORMAT_MONTH_YEAR_LONG'), FORMAT_MM_YYYY)}
      pages={pages}
      formatTitle={formatDay}
    />
  );
});
