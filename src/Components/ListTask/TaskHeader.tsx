import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { CALENDAR_FORMAT_DATE } from '@/Config/dates';
import { FORMAT_DAY_MONTH } from '@/Constants/dateFormats';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';
import { dayjs } from '@/Utils/dayjs';

import { Rail } from './Rail';
import { useStyles } from './styles';

type TaskHeaderProps = {
  /** The place of the day in the plan, from 0. */
  index: number;
  /** Its date, if the plan has any. */
  name?: string | null;
  isLast?: boolean;
};

/** Opens a day of a plan. */
export const TaskHeader = withMemo(({ index, name, isLast }: TaskHeaderProps) => {
  const { styles } = useStyles();
  const date = dayjs(name ?? '', CALENDAR_FORMAT_DATE, true);
  return (
    <View style={[styles.row, styles.day]}>
      <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={1} style={styles.left}>
        {`${t('common.day')} ${index + 1}`}
      </KivText>
      <Rail isFirst={index === 0} isLast={isLast}>
        <View style={styles.ring} />
      </Rail>
      <KivText numberOfLines={1} style={styles.date}>
        {date.isValid() ? date.format(FORMAT_DAY_MONTH()) : ''}
      </KivText>
    </View>
  );
});
