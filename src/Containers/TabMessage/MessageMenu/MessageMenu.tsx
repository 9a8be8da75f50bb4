/*
 * Draws the conversation menu as a side panel: the head, then one row for each entry that the
 * logic hook returns. The dialogs from the same hook go to the panel's slot above, apart from the
 * rows.
 */
import { Fragment } from 'react';

import { SidePanel } from '@/Components/SidePanel';
import { PanelRow } from '@/Components/SidePanel/PanelRow';
import { Switch } from '@/Components/Switch';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props } from '.';
import { MenuHead } from './components/MenuHead';
import { MENU_ROW } from './getListMenu';
import { useMessageMenuLogic } from './MessageMenu.logic';
import { useStyles } from './MessageMenu.styles';

/** What can be done with a conversation, as a panel over it. */
export const MessageMenu = withMemo((props: Props) => {
  const { dynamicColors } = useStyles();
  const { conversation, targetUser } = props;
  const { optionsConfig, handlers, modals } = useMessageMenuLogic(props);
  // The functions are called rather than used as components: a function made anew would count as
  // another component, and its dialog would lose its state.
  const dialogs = modals.map((renderModal, index) => (
    // oxlint-disable-next-line react/no-array-index-key -- each dialog has its place
    <Fragment key={index}>{renderModal()}</Fragment>
  ));
  // The switch is on while notifications are off, and it calls the same toggle as a press on its
  // row. Without a conversation there are no rows, so it is not drawn from a missing value.
  return (
    <SidePanel above={dialogs}>
      <MenuHead conversation={conversation} targetUser={targetUser} handlers={handlers} />
      {optionsConfig.map(({ id, iconName, label, colorName, onPress }) => (
        <PanelRow
          key={id}
          icon={iconName}
          label={t(label)}
          color={dynamicColors[colorName]}
          disabled={!onPress}
          onPress={onPress}
        >
          {id === MENU_ROW.NOTIFY && (
            <Switch
              active={!conversation?.receiveNotification}
              accessibilityLabel={t(label)}
              onChangeValue={handlers.ON_CHANGE_NOTIFY_STATUS}
            />
          )}
        </PanelRow>
      ))}
    </SidePanel>
  );
});
