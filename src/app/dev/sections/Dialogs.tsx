/*
 * Lists a button for each window of the kit and opens that window when its button is pressed. The
 * table of windows holds a draw function per name, and a single state holds the name that is open.
 * Rendering compares the two to tell each window whether it is visible, so opening one hides the
 * one before it. Dismissing and confirming both run close.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import * as kit from '../../components';
import { useDictionary } from '../../hooks/use-dictionary';
import { IconPencil } from '../../icons';

interface Window {
  visible: boolean;
  onDismiss: () => void;
}

/** The windows that a screen opens itself. */
export function Dialogs() {
  const { getDico } = useDictionary();
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  const title = getDico('settings');
  const text = getDico('you_can_login_with_new_password');
  // Both option windows share these rows: a plain one, a disabled one without an action and a red
  // one.
  const rows = [
    { label: getDico('message'), onAction: close },
    { label: getDico('block'), disabled: true },
    { label: getDico('delete'), onAction: close, isRed: true },
  ];

  // Each function spreads visible and onDismiss first, then adds what its window needs; a key here
  // is also the button's label.
  const windows: Record<string, (window: Window) => ReactNode> = {
    ConfirmModal: (window) => (
      <kit.ConfirmModal {...window} headIcon={<IconPencil />} onSubmit={close} textHeader={title}>
        <kit.PrimaryText textAlign="center">{text}</kit.PrimaryText>
      </kit.ConfirmModal>
    ),
    ConfirmEndConnection: (window) => <kit.ConfirmEndConnection {...window} onSubmit={close} />,
    CenterInfoModal: (window) => (
      <kit.CenterInfoModal {...window} icon={<IconPencil />} title={title}>
        <kit.PrimaryText textAlign="center">{text}</kit.PrimaryText>
      </kit.CenterInfoModal>
    ),
    BottomInfoModal: (window) => (
      <kit.BottomInfoModal
        {...window}
        data={[text]}
        onPrimaryPress={close}
        onSecondaryPress={close}
        primaryBtnText={getDico('i_continue')}
        secondaryBtnText={getDico('cancel')}
        title={title}
      />
    ),
    NewDesignModal: (window) => (
      <kit.NewDesignModal
        {...window}
        heading={title}
        hideBackBtn={false}
        hideCloseBtn
        subHeading={text}
      />
    ),
    BottomOptionsModal: (window) => (
      <kit.BottomOptionsModal {...window} getDico={getDico} options={rows} />
    ),
    TopRoundBottomOptionsModal: (window) => (
      <kit.TopRoundBottomOptionsModal {...window} options={rows} title={title} />
    ),
    // The choice stays at "a" whatever is pressed, as chosen is fixed and onChoose does nothing.
    ChoiceSheet: (window) => (
      <kit.ChoiceSheet
        {...window}
        choices={['a', 'b'].map((value) => ({ value, label: `${title} ${value}` }))}
        chosen="a"
        onChoose={() => {}}
        title={title}
      />
    ),
    NonPremiumRestrictModal: (window) => (
      <kit.NonPremiumRestrictModal {...window} getDico={getDico} />
    ),
    FullScreenModal: (window) => (
      <kit.FullScreenModal {...window}>
        <kit.Back onPress={close} />
        <kit.Failure onRetry={close} />
      </kit.FullScreenModal>
    ),
  };
  // Here draw is called as a plain function. Used as a component it would be a new type on each
  // render, as the table is rebuilt, and the windows would be mounted anew each time.
  return Object.entries(windows).map(([name, draw]) => (
    <View key={name}>
      <kit.BtnDefault onPress={() => setOpen(name)}>
        <kit.BtnText>{name}</kit.BtnText>
      </kit.BtnDefault>
      {draw({ visible: open === name, onDismiss: close })}
    </View>
  ));
}
