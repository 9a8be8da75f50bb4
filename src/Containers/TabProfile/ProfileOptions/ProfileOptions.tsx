import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { MessageAvatar } from '@/Components/MessageAvatar';
import { SidePanel } from '@/Components/SidePanel';
import { PanelRow } from '@/Components/SidePanel/PanelRow';
import { VersionText } from '@/Components/VersionText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Styles, TEXT_TYPE } from '@/Themes';

import type { Props } from '.';
import { useProfileOptionsLogic } from './ProfileOptions.logic';

const useStyles = getStylesHook({
  ring: { ...Styles.circle(90), ...Styles.contentCenter, backgroundColor: Colors.azureRadiance02 },
  avatar: Styles.circle(80),
  name: { textAlign: 'center', marginHorizontal: 16, marginTop: 10, marginBottom: 16 },
  version: { textAlign: 'left', marginHorizontal: 12, color: Colors.gray },
});

/** What can be done with a profile, as a panel over it. */
export const ProfileOptions = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { optionsConfig, renderDialogs } = useProfileOptionsLogic(props);
  return (
    <SidePanel
      foot={<VersionText numberColor={Colors.azureRadiance} style={styles.version} />}
      above={renderDialogs()}
    >
      <View style={styles.ring}>
        <MessageAvatar source={props.avatar} style={styles.avatar} />
      </View>
      <KivText type={TEXT_TYPE.HEADING_4} style={styles.name}>
        {props.name}
      </KivText>
      {optionsConfig.map(({ iconName, label, color, onPress }) => (
        <PanelRow key={label} icon={iconName} label={t(label)} color={color} onPress={onPress} />
      ))}
    </SidePanel>
  );
});
