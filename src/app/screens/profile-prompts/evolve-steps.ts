import { Job, type ProfilInfo } from '@dmrdev/valtry';
import type { ChoiceEditorProps } from '@/app/components/fields/editors/choice-editors';
import { FIELDS } from '@/app/screens/edit-profile/fields/table';
import type { Asked } from '@/app/screens/edit-profile/fields/types';

interface EvolveStep {
  /** The server's key, and where a profile holds the answer. */
  name: string;
  held: keyof ProfilInfo;
  /** Dictionary keys. */
  title: string;
  /** The title is only a name, to which a question mark belongs. */
  isAsked?: boolean;
  subTitle?: string;
}

const STEPS: EvolveStep[] = [
  { name: 'readyMarry', held: 'readyMarry', title: 'description_edit_3_my_profile' },
  { name: 'body', held: 'body', title: 'my_build_is' },
  { name: 'hobbies', held: 'hobbies', title: 'i_practice_sport', subTitle: 'if_yes_choose_up_to' },
  { name: 'job', held: 'job', title: 'i_work_in_the_field_of' },
  {
    name: 'languages',
    held: 'languages',
    title: 'the_languages_i_speak',
    subTitle: 'choose_up_to',
  },
  {
    name: 'character_traits',
    held: 'characterTraits',
    title: 'my_character_traits',
    isAsked: true,
    subTitle: 'choose_up_to',
  },
  {
    name: 'interests',
    held: 'interests',
    title: 'my_interests',
    isAsked: true,
    subTitle: 'choose_up_to',
  },
  { name: 'smoke', held: 'smoke', title: 'my_relationship_with_tobacco' },
];

export const getOpenSteps = (info: ProfilInfo) =>
  STEPS.filter(({ held }) => ![info[held] ?? []].flat().length);

type Choices = Omit<ChoiceEditorProps, 'input'> & { type?: string };

/** The options and limits are those of the profile's editor, which doesn't ask for the line of work. */
export const getChoices = (name: string, asked: Asked) =>
  (name === 'job' ? { data: Job.getAll([99]) } : FIELDS[name].me?.(asked, {})) as Choices;
