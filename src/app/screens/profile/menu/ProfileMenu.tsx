/*
 * Holds the three windows behind a profile's menu: the options, the report form and the
 * confirmation for ending a connection. The owner keeps a single value that says which is open, so
 * two of them can't be visible at once. A choice in the menu first sets that value to 'none' and
 * then acts, either by dispatching to the store or by asking for the next window.
 */
import { useStore } from 'react-redux';

import {
  blockPerson,
  removeBlocklist,
  reportProfil,
  revertProfile,
  type ApplicationState,
  type Utilisateur,
} from '@dmrdev/valtry';
import { ConfirmEndConnection } from '@/app/components/modals/dialogs/ConfirmEndConnection';
import { useAfterWindow } from '@/app/components/modals/windows';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import { IconBan, IconMapFlag } from '@/app/icons/chat';
import { IconDelete } from '@/app/icons/navigation';

import type { ShownMember } from '../body/shown-member';
import { useGates } from '../contact/use-gates';
import { ReportForm } from '../report/ReportForm';
import { Menu } from './Menu';
import type { MenuWindow } from './use-menu';

interface ProfileMenuProps {
  profile: Utilisateur;
  member: ShownMember;
  /**
   * Undefined means that no window has been asked for yet, and nothing is rendered. After that
   * 'none' keeps the windows mounted but hidden.
   */
  shown?: MenuWindow;
  show: (window: MenuWindow) => void;
}

/** Ends a connection, blocks or reports the member. */
export function ProfileMenu({ profile, member, shown, show }: ProfileMenuProps) {
  // The store itself is taken instead of a selector, so state is read at the moment of the press
  // and its changes don't render the menu again.
  const { dispatch, getState } = useStore<ApplicationState>();
  const stopAt = useGates();
  const { send } = useOwnRequest('reportedUser');
  const afterWindow = useAfterWindow();
  // This return has to stay below the hooks, since they must run in the same order on every
  // render.
  if (!shown) return null;

  const close = () => show('none');
  // Closing comes first because the action may show a further window: the other way round, 'none'
  // would overwrite it.
  const closing = (action: () => unknown) => () => {
    close();
    action();
  };
  // Only an explicit false stops the member; an unknown result lets them pass. A truthy answer
  // means they were stopped, and the callers' || then skips the action.
  const needsFaceCheck = () =>
    stopAt(getState().monprofil.monprofil.faceVerified === false && 'face');
  // Showing goes through afterWindow, as the options sheet has only just been told to close.
  const showNext = (window: MenuWindow) => afterWindow(() => show(window));
  // Unblocking needs no face check, blocking does.
  const toggleBlock = () =>
    member.isBlocked
      ? dispatch(removeBlocklist({ profil: profile, time: new Date() }))
      : needsFaceCheck() || dispatch(blockPerson(profile.uuid));

  return (
    <>
      <Menu
        onDismiss={close}
        options={[
          member.isAccepted && {
            title: 'delete_connection',
            description: 'delete_connection_description',
            icon: <IconDelete />,
            action: closing(() => showNext('deleteConnection')),
          },
          {
            title: member.isBlocked ? 'unblock_this_person' : 'add_to_my_blacklist',
            description: 'block_user_description',
            icon: <IconBan height={20} width={20} />,
            action: closing(toggleBlock),
          },
          {
            title: 'report_abuse',
            description: 'report_abuse_description',
            icon: <IconMapFlag />,
            action: closing(() => needsFaceCheck() || showNext('report')),
          },
        ]}
        visible={shown === 'options'}
      />
      <ReportForm
        about={profile.uuid}
        onDismiss={close}
        onReport={(values) => send(reportProfil({ ...values, to: profile.uuid }))}
        visible={shown === 'report'}
      />
      <ConfirmEndConnection
        onDismiss={close}
        onSubmit={closing(() =>
          dispatch(revertProfile(profile.uuid, profile.myMessageButton?.thread_id || undefined)),
        )}
        visible={shown === 'deleteConnection'}
      />
    </>
  );
}
