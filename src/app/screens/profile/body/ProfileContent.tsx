/*
 * Builds the body of a profile as one flat list in which answers and photos stand between the
 * details and the bio. Places come from fixed indexes into `answers` and `slots`, and whatever a
 * member lacks drops out of the list. The hearts share one `hearts` state and differ in their
 * `dataReact`, which says what each stands on. The first render shows one item, and a deferred one
 * adds the rest.
 */
import { useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';

import { EKindReact, type Id, type Picture, type ProfileAnswer } from '@dmrdev/valtry';
import { ProfileBioDisplay } from '@/app/components/fields/bio/ProfileBioDisplay';
import { ImageClip } from '@/app/components/member-photo/ImageClip';
import { SPACING } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';

import type { Hearts } from '../contact/use-hearts';
import { ProfileDetails } from '../details/ProfileDetails';
import { getPhotoFrame } from './frames';
import { ProfileAnswerCard } from './ProfileAnswerCard';
import { ReactionBox } from './ReactionBox';
import type { ShownMember } from './shown-member';

interface ProfileContentProps {
  member: ShownMember;
  /**
   * Position matters: a hole stands for a missing photo, and `slots[0]` isn't drawn here because
   * ProfileView shows it as the main photo.
   */
  slots: (Picture | undefined)[];
  hearts: Hearts;
  /** The member's number, where their answers may be reported. */
  reportable?: Id;
  photoPrivate: boolean | undefined;
  isPreview?: boolean;
}

/** What stands below the name: words and photos by turns, the newest photo first. */
export function ProfileContent(props: ProfileContentProps) {
  const { member, slots, hearts, reportable, photoPrivate, isPreview } = props;
  const { answers, bio, details, age, city, isFemale } = member;
  const frame = getPhotoFrame(useScreenSize());
  // Only the first item reaches into the first screen; the others follow a frame later.
  const isWhole = useDeferredValue(true, false);

  // A hole, or a photo without crops, gives a falsy value that the filter on `items` takes out.
  const drawPhoto = (photo?: Picture) =>
    photo?.crops && (
      <View key={`photo-${photo.id}`} testID={`profile-photo-${photo.id}`}>
        <ImageClip
          {...frame}
          isPreview={isPreview}
          photo={photo}
          photoPrivate={photoPrivate}
          style={styles.photo}
        />
        <ReactionBox
          {...hearts}
          dataReact={{ kindReact: EKindReact.photo, photo }}
          style={styles.heart}
        />
      </View>
    );

  // An index past the end of `answers` draws nothing. An inactive member's answers stay readable
  // but carry no heart.
  const drawAnswer = (answer?: ProfileAnswer) =>
    answer && (
      <ProfileAnswerCard
        key={`answer-${answer.question_id}`}
        answer={answer}
        reactProfileComponent={
          member.isActive && (
            <ReactionBox
              {...hearts}
              dataReact={{ kindReact: EKindReact.content, content: answer }}
            />
          )
        }
        uuid={reportable}
      />
    );

  // Falsy entries must go before the list is cut to its first item, or a member without answers
  // could start with nothing on screen. Three approved photos and one answer leave the answer,
  // details, bio, `slots[2]` and `slots[1]`. The keys let React keep the first item mounted when
  // the others join it.
  const items = [
    drawAnswer(answers[0]),
    drawPhoto(slots[5]),
    details && (
      <ProfileDetails key="details" age={age} city={city} data={details} isFemale={isFemale} />
    ),
    drawPhoto(slots[4]),
    bio && (
      <ProfileBioDisplay
        key="bio"
        bio={bio}
        canReactionInvitation={hearts.canReaction || hearts.disabled}
        reactProfileComponent={
          <ReactionBox {...hearts} dataReact={{ kindReact: EKindReact.summary, content: bio }} />
        }
      />
    ),
    drawPhoto(slots[3]),
    drawAnswer(answers[1]),
    drawPhoto(slots[2]),
    drawAnswer(answers[2]),
    drawPhoto(slots[1]),
  ].filter(Boolean);

  return (
    <View style={styles.content} testID="profile-content">
      {isWhole ? items : items.slice(0, 1)}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACING.SPACE_32, margin: SPACING.SPACE_16, marginBottom: SPACING.SPACE_32 },
  photo: { borderRadius: SPACING.SPACE_16 },
  heart: { position: 'absolute', right: 26, bottom: 26 },
});
