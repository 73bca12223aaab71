/*
 * Shows the kit's buttons, some of them also disabled or loading. One loading flag drives the
 * first samples of ButtonLoading and TwoButtonSubmit: pressing either sets it through load, and a
 * timer clears it again, so both show the state together. Buttons that differ only in their shell
 * are drawn from a list of names, each with the same text inside.
 */
import { useState } from 'react';

import * as kit from '../../components';
import { useDictionary } from '../../hooks/use-dictionary';
import { IconMessages } from '../../icons';
import { Piece } from '../Piece';

/**
 * The const assertion keeps the literal names, so kit[name] has a type, and a name that the kit
 * doesn't export fails to compile.
 */
const shells = [
  'BtnDefault',
  'RoundBtn',
  'BtnGray',
  'BtnPink',
  'BtnYellow',
  'StyledBtn',
  'BtnBlue',
  'BtnForm',
  'BtnBorder',
  'BtnOverlay',
] as const;

export function Buttons() {
  const { getDico } = useDictionary();
  const [isLoading, setLoading] = useState(false);
  const load = () => {
    setLoading(true);
    // Stands in for a request: the loading state lasts 1.5 seconds.
    setTimeout(() => setLoading(false), 1500);
  };
  // The first two pieces are the same pair of buttons with disabled false, then true; the label on
  // BtnGreen needs the flag as well, since inkOnBtnGreen takes it to give the text colour.
  return (
    <>
      {[false, true].map((disabled) => (
        <Piece
          key={String(disabled)}
          name={disabled ? 'disabled' : 'BtnGreen, BtnRed'}
          style={{ gap: 8 }}
        >
          <kit.BtnGreen disabled={disabled}>
            <kit.BtnTextWhite color={kit.inkOnBtnGreen(disabled)}>
              {getDico('i_continue')}
            </kit.BtnTextWhite>
          </kit.BtnGreen>
          <kit.BtnRed disabled={disabled}>
            <kit.BtnTextWhite>{getDico('delete')}</kit.BtnTextWhite>
          </kit.BtnRed>
        </Piece>
      ))}
      <Piece name="ButtonLoading" style={{ gap: 8, alignItems: 'center' }}>
        <kit.ButtonLoading loading={isLoading} onPress={load} />
        <kit.ButtonLoading disabled textButton={getDico('save')} />
        <kit.ButtonLoading loading />
      </Piece>
      <Piece name="TwoButtonSubmit">
        <kit.TwoButtonSubmit loading={isLoading} onPressRightButton={load} />
        <kit.TwoButtonSubmit disabled />
      </Piece>
      {shells.map((name) => {
        // The component has to sit in a capitalised variable, or JSX would take the tag for a
        // built-in element.
        const Button = kit[name];
        return (
          <Piece key={name} name={name}>
            <Button>
              <kit.BtnText>{getDico('i_continue')}</kit.BtnText>
            </Button>
          </Piece>
        );
      })}
      <Piece name="ButtonIcon" style={{ gap: 8 }}>
        <kit.ButtonIcon label={getDico('send')} />
        <kit.ButtonIcon isLoading label={getDico('send')} />
      </Piece>
      <Piece name="CircleButton">
        <kit.Row>
          <kit.CircleButton description={getDico('phone')}>
            <IconMessages />
          </kit.CircleButton>
          <kit.CircleButton description={getDico('my_profile')}>
            <IconMessages />
          </kit.CircleButton>
        </kit.Row>
      </Piece>
      <Piece name="Back, BtnOptions">
        <kit.RowAroundSpace>
          <kit.Back />
          <kit.Back iconName="close" />
          <kit.Back iconName="arrowleft" size={20} />
          <kit.BtnOptions accessibilityLabel="filter" />
          <kit.BtnOptions accessibilityLabel="filter" active />
        </kit.RowAroundSpace>
      </Piece>
      <Piece name="ButtonGradient" style={{ height: 80 }}>
        <kit.ButtonGradient
          isGradient
          isShowCheck
          styleWrap={{ flex: 1 }}
          title={getDico('save')}
        />
      </Piece>
    </>
  );
}
