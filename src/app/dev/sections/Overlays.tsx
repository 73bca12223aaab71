/*
 * Offers a button for each kind of success modal, which dispatches that kind to the store, and a
 * rocket whose boost can be replayed.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';

import { EDataSuccessSkipModal, setSuccessSkipModal } from '@dmrdev/valtry';

import * as kit from '../../components';
import { Piece } from '../Piece';

/**
 * Read from the enum, so a member added there gets its button without a change here.
 */
const kinds = Object.values(EDataSuccessSkipModal);

export function Overlays() {
  const dispatch = useDispatch();
  // The rocket can only turn this on; the link beside it turns it off again.
  const [isBoost, setBoost] = useState(false);
  return (
    <>
      <Piece name="SuccessSkipModal" style={{ gap: 8 }}>
        {kinds.map((kind) => (
          <kit.BtnDefault key={kind} onPress={() => dispatch(setSuccessSkipModal(kind))}>
            <kit.BtnText>{kind}</kit.BtnText>
          </kit.BtnDefault>
        ))}
      </Piece>
      <Piece name="AnimatedRocket">
        <kit.RowAroundSpace>
          <kit.AnimatedRocket isBoost={isBoost} showBoost={() => setBoost(true)} />
          <kit.Link onPress={() => setBoost(false)} text="isBoost = false" />
        </kit.RowAroundSpace>
      </Piece>
    </>
  );
}
