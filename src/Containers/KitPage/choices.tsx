/*
 * Opens confirmations, action sheets and report dialogs from small buttons. Each dialog comes from
 * a hook that returns a handler to open it and a function to render it, and both have to be used.
 * Confirmations and menus pass their choice up through `onChosen` to a list shown at the top,
 * while reports do not write to that list.
 */
import { useState } from 'react';

import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { ACTION_TYPE, useModalActionSheet, type ActionOption } from '@/Components/ModalActionSheet';
import { useModalConfirm } from '@/Components/ModalDelete';
import { CONTENT_JSON, MODAL_DELETE_TYPE } from '@/Components/ModalDelete/constants';
import { useModalReport } from '@/Components/ModalReport/useModalReport';
import { REPORT_TYPE } from '@/Config/reports';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { t } from '@/Locales';

import { Section } from './Section';

type ButtonProps = { label: string; onPress: () => void };
const Small = ({ label, onPress }: ButtonProps) => (
  <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} onPress={onPress}>
    {label}
  </KivButton>
);

type Props = { onChosen: (choice: string) => void };

/**
 * Object keys are strings, so they are turned back into numbers; left as strings they would fail
 * the `===` against `CREATE_VOUCHER_BACK` below.
 */
const QUESTIONS = Object.keys(CONTENT_JSON).map(Number) as MODAL_DELETE_TYPE[];

function Questions({ onChosen }: Props) {
  // One hook call serves all the questions, so this state says which of them the dialog asks.
  const [type, setType] = useState(MODAL_DELETE_TYPE.DELETE_LOCATION);
  // For types other than `CREATE_VOUCHER_BACK` the spread gets `false` and adds nothing, so no
  // button texts are passed.
  const { renderModalConfirm, modalConfirmHandlers } = useModalConfirm({
    type,
    // Reads the type of the current render, so the list gets the name of the question last picked.
    onDelete: () => onChosen(MODAL_DELETE_TYPE[type]),
    ...(type === MODAL_DELETE_TYPE.CREATE_VOUCHER_BACK && {
      textBtnLeft: t('common.no'),
      textBtnRight: t('common.yes'),
    }),
  });
  return (
    <Section title="Confirmation" style={WRAPPED}>
      {QUESTIONS.map((question) => (
        <Small
          key={question}
          label={MODAL_DELETE_TYPE[question]}
          onPress={() => {
            // The type is set in the same press that opens the dialog, so the next render gives
            // the hook the question that was picked.
            setType(question);
            modalConfirmHandlers.ON_OPEN_MODAL_CONFIRM();
          }}
        />
      ))}
      {renderModalConfirm()}
    </Section>
  );
}

/**
 * `destructiveButtonIndex: 3` below counts from 0 and so points at DELETE; an entry put before it
 * moves the index.
 */
const MESSAGE_MENU: ActionOption[] = [
  { type: ACTION_TYPE.SAVE_ALL, label: 'common.save.all' },
  { type: ACTION_TYPE.REPLY, label: 'common.reply' },
  { type: ACTION_TYPE.FORWARD, label: 'common.forward' },
  { type: ACTION_TYPE.DELETE, label: 'common.delete' },
  { type: ACTION_TYPE.CLOSE, label: 'common.close' },
];

function Menus({ onChosen }: Props) {
  const standard = useModalActionSheet({ onPress: onChosen });
  const message = useModalActionSheet({
    options: MESSAGE_MENU,
    destructiveButtonIndex: 3,
    onPress: onChosen,
  });
  return (
    <Section title="Action sheet" style={WRAPPED}>
      <Small label="Menu" onPress={standard.modalActionSheetHandlers.ON_OPEN_MODAL_ACTION_SHEET} />
      <Small label="Long menu" onPress={message.modalActionSheetHandlers.ON_OPEN_MODAL_ACTION_SHEET} />
      {standard.renderModalActionSheet()}
      {message.renderModalActionSheet()}
    </Section>
  );
}

/**
 * Type and target are fixed in each hook call, so each report needs a call and a rendered dialog
 * of its own.
 */
function Reports() {
  const post = useModalReport({
    reportType: REPORT_TYPE.REPORT_POST,
    targetId: 1,
    title: 'modal.report.post.title',
    description: 'modal.report.post.description',
  });
  const user = useModalReport({ reportType: REPORT_TYPE.REPORT_USER, targetId: 2 });
  const nowhere = useModalReport({
    reportType: REPORT_TYPE.REPORT_LOCATION,
    targetId: 3,
    title: 'modal.report.location.title',
    description: 'modal.report.location.description',
  });
  return (
    <Section title="Report" style={WRAPPED}>
      <Small label="Report a post" onPress={post.modalReportHandler.ON_OPEN_MODAL} />
      <Small label="Report a user" onPress={user.modalReportHandler.ON_OPEN_MODAL} />
      <Small label="Place without id" onPress={nowhere.modalReportHandler.ON_OPEN_MODAL} />
      {post.renderModalReport()}
      {user.renderModalReport()}
      {nowhere.renderModalReport()}
    </Section>
  );
}

/**
 * Declared below its users, which works as they read it only when they render, after the module
 * has run. Read while the module loads, it would throw.
 */
const WRAPPED = { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } as const;

/** Dialogs whose choice runs once they have gone. */
export function Choices() {
  const [chosen, setChosen] = useState<string[]>([]);
  // Appends to the latest list, so answers stay in order and a repeated one is listed again.
  const add = (choice: string) => setChosen((former) => [...former, choice]);
  return (
    <>
      <KivText testID="chosen">{`Chosen: ${chosen.join(', ')}`}</KivText>
      <Questions onChosen={add} />
      <Menus onChosen={add} />
      <Reports />
    </>
  );
}
