/*
 * Shows the picture components: avatars, a photo with limited height, the profile avatar with its
 * progress, and the match percentage. One bundled image serves wherever a photo is wanted, so the
 * section draws without any member's data.
 */
import { Asset } from 'expo-asset';

import * as kit from '../../components';
import { Piece } from '../Piece';

/**
 * The components take a photo as an address, so the bundled image is turned into one, once, when
 * the module loads. Metro resolves `require` while bundling, so the path must stay a literal and
 * be relative to this folder.
 */
const photo = Asset.fromModule(require('../../../../assets/images/avatar-woman.png')).uri;

/**
 * The first row of avatars has no `thumbnail` and varies `entity`, `isHijab` and `status`; the
 * second row has the photo and varies size, blur and flags.
 */
export const Portraits = () => (
  <>
    <Piece name="Avatar" style={{ gap: 16 }}>
      <kit.RowSpace>
        <kit.Avatar borderRadius={16} size={80} status="status--online" />
        <kit.Avatar borderRadius={16} entity={2} size={80} status="status--away" />
        <kit.Avatar borderRadius={16} entity={2} isHijab showContactIcon size={80} />
      </kit.RowSpace>
      <kit.RowSpace>
        <kit.Avatar
          borderRadius={40}
          size={48}
          large={false}
          status="status--online"
          thumbnail={photo}
        />
        <kit.Avatar
          borderRadius={40}
          size={48}
          large={false}
          status="status--away"
          thumbnail={photo}
        />
        <kit.Avatar blurRadius={8} borderRadius={16} size={80} thumbnail={photo} />
        <kit.Avatar origin={[{ flag_url: photo }, { flag_url: photo }]} showFlag size={80} />
      </kit.RowSpace>
    </Piece>
    <Piece name="ImageMaxHeight">
      <kit.ImageMaxHeight maxHeightPercentage={0.2} photoUrl={photo} />
      <kit.ImageMaxHeight blurValue={8} maxHeightPercentage={0.2} photoUrl={photo} />
    </Piece>
    <Piece name="AvatarProfile" style={{ gap: 16 }}>
      <kit.AvatarProfile
        mainPhoto={{ thumbnail: photo }}
        onPressIconCamera={() => {}}
        progress={65}
      />
      <kit.RowSpace>
        <kit.AvatarProfile isHiddenCameraIcon profile={{ entity: 2, isHijab: true }} />
        <kit.AvatarProfile isHiddenPercentage profile={{ entity: 1 }} progress={100} />
      </kit.RowSpace>
    </Piece>
    <Piece name="GroupPersentageMatchProfile" style={{ gap: 8 }}>
      <kit.GroupPersentageMatchProfile percentage={75} />
      <kit.GroupPersentageMatchProfile percentage={49} />
    </Piece>
  </>
);
