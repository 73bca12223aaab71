import type { Amount } from '../helpers/received';
import { flag, number, raw, readFields, text, type FieldsOf, type Json } from '../helpers/fields';

export type PictureState = 'DEFAULT' | 'APPROVED' | 'REFUSED' | 'DELETED';

/** The part of the full picture that is shown; `ow` and `oh` are the full picture's size. */
export interface CropRegion {
  x: Amount;
  y: Amount;
  w: Amount;
  h: Amount;
  ow: Amount;
  oh: Amount;
}

const pictureFields = {
  id: number('id'),
  url: text('url'),
  thumbnail: text('thumbnail'),
  /** DEFAULT waits for moderation. */
  state: raw<PictureState>('state'),
  crops: ({ crop_region: region }: Json) =>
    region && typeof region === 'object' && Object.keys(region).length
      ? (region as CropRegion)
      : undefined,
  is_blur: flag('is_blurred'),
  origin_blurred: text('origin_blurred'),
  thumb_blurred: text('thumb_blurred'),
};

export type Picture = FieldsOf<typeof pictureFields>;

export const buildPictureFromJson = (json: object): Picture => readFields(pictureFields, json);
