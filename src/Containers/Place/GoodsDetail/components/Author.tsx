import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Avatar } from '@/Components/Avatar';
import { KivText } from '@/Components/KivText';
import { NameBadge } from '@/Components/NameBadge';
import { FORMAT_DATE_TO_SHOW } from '@/Config/dates';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { ProfileSelectors } from '@/State/Profile';
import { Colors, KivStyleSheet, TEXT_TYPE } from '@/Themes';
import { formatDate } from '@/Utils/dates';

type Props = {
  name?: string | null;
  avatar?: string | null;
  label?: Record<string, unknown>;
  /** When it is missing, today is shown. */
  date?: string;
  /** At the end of the row. */
  children?: ReactNode;
};

const styles = KivStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8, minHeight: 44 },
  names: { flex: 1, alignItems: 'flex-start' },
});

/** Who tells a price, and when. Only a guest's press does something: it asks to sign in. */
export const Author = withMemo(({ name, avatar, label, date, children }: Props) => {
  const isSignedIn = useAppSelector(ProfileSelectors.selectLogged);
  return (
    <View style={styles.row}>
      <Avatar avatar={avatar} size={40} disabled={isSignedIn} />
      <View style={styles.names}>
        <NameBadge name={name ?? ''} userLabel={label} numberOfLines={2} disabled={isSignedIn} />
        <KivText type={TEXT_TYPE.TIPS_2} color={Colors.gray}>
          {formatDate(date ?? new Date(), FORMAT_DATE_TO_SHOW)}
        </KivText>
      </View>
      {children}
    </View>
  );
});
