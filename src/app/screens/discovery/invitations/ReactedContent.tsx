import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import {
  EKindReact,
  sameId,
  type ApplicationState,
  type ContactRequest,
  type Id,
} from '@dmrdev/valtry';
import { PhotoImage } from '@/app/components/member-photo/PhotoImage';
import { ImageMaxHeight } from '@/app/components/portraits/ImageMaxHeight';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconWarning } from '@/app/icons/navigation';
import { SPACING, STYLES } from '@/app/theme';

import { Quote } from './Quote';

type Reaction = NonNullable<ContactRequest['reaction']>;

interface ReactedContentProps {
  reaction: Reaction;
  /** The member liked it themself, on the other's profile. */
  isOfOther?: boolean;
  blurValue?: number;
}

/** The answer or photo that was liked. */
export function ReactedContent({ reaction, isOfOther, blurValue }: ReactedContentProps) {
  const photos = useSelector(({ monprofil }: ApplicationState) => monprofil.photos);
  const answers = useSelector(
    ({ monprofil }: ApplicationState) => monprofil.monprofil.profileAnswers,
  );
  const { section_kind, section_id, section_content } = reaction;
  const isLiked = (id?: Id) => sameId(id, section_id);

  if (section_kind === EKindReact.content) {
    const answer = answers?.find(({ question_id }) => isLiked(question_id));
    return <Quote text={section_content || answer?.content} />;
  }
  if (section_kind !== EKindReact.photo || !section_id) return null;
  const photo = photos.find(({ id }) => isLiked(id));
  const url = photo?.url || (isOfOther && section_content);
  if (url) return <ImageMaxHeight blurValue={blurValue} photoUrl={url} />;
  return section_content ? <DeletedPhoto url={section_content} /> : null;
}

/** The server keeps the photo as it was. */
function DeletedPhoto({ url }: { url: string }) {
  const { getDico } = useDictionary();
  return (
    <View style={styles.photo}>
      <PhotoImage source={{ uri: url }} style={StyleSheet.absoluteFill} useFastImage />
      <View style={styles.veil}>
        <IconWarning />
        <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} size={12} textAlign="center">
          {getDico('oops_photo_deleted')} 😏
        </PrimaryText>
        <PrimaryText size={12} textAlign="center">
          {getDico('someone_had_fallen_for_it_but_maybe_its_not_too_late_to_talk')} 😏
        </PrimaryText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  photo: { width: '100%', aspectRatio: 16 / 9, borderRadius: 8, overflow: 'hidden' },
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACE_8,
    padding: SPACING.SPACE_16,
    backgroundColor: STYLES.OVERLAY_PHOTO_DELETED,
  },
});
