import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Images } from '@/Themes';
import { getStartAndEndDateUTC } from '@/Utils/dates';

import { formatDay, ListPostsDetail } from '../components/ListPostsDetail';
import { usePostsByArea, usePostsByDay } from '../components/usePostGroups';

export const SearchPostByTime = withMemo(({ day }: { day: Date }) => {
  const { startDate, endDate } = getStartAndEndDateUTC(day);
  return (
    <ListPostsDetail
      pages={usePostsByDay(startDate, endDate, true)}
      formatTitle={formatDay}
      imageEmpty={Images.people_not_found}
      textEmpty={t('common.no.data')}
    />
  );
});

export const SearchPostByLocation = withMemo(({ keyword }: { keyword: string }) => (
  <ListPostsDetail
    pages={usePostsByArea(keyword, true)}
    imageEmpty={Images.people_not_found}
    textEmpty={t('common.no.data')}
  />
));
