import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { addModalQueueSearchScreen } from '@dmrdev/valtry';

/** By the time the sheet comes, the next member is on display: the name has to be kept. */
export function useFirstInvitation() {
  const dispatch = useDispatch();
  const [firstInvited, setFirstInvited] = useState('');
  function showFirstInvitation(name: string) {
    setFirstInvited(name);
    dispatch(addModalQueueSearchScreen('firstInvitation'));
  }
  return { firstInvited, showFirstInvitation };
}
