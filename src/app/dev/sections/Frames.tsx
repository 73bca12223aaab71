/*
 * Shows the full-page step layouts `Step` and `StepForm`, each in two variants within a `Screen`
 * of its own. The variants differ only in their props, and nothing here keeps state, so a frame
 * stays as it was first drawn.
 */
import * as kit from '../../components';
import { useDictionary } from '../../hooks/use-dictionary';
import { IconPencil } from '../../icons';
import { Screen } from '../Piece';

/**
 * Stands in for the handlers, so a press leads nowhere. The disabled 'save' button goes without
 * even this.
 */
const nothing = () => {};

export function Frames() {
  const { getDico } = useDictionary();
  // These two texts are translated here, whereas the button titles and `titleScreen` are handed
  // over as dictionary keys.
  const title = getDico('marital_status');
  const subTitle = getDico('you_can_login_with_new_password');
  return (
    <>
      <Screen name="Step">
        <kit.Step
          buttons={[
            { type: 'primary', title: 'i_continue', onPress: nothing },
            { type: 'secondary', title: 'keep_it_for_myself', onPress: nothing },
          ]}
          onBack={nothing}
          progress={0.4}
          subTitle={subTitle}
          title={title}
        />
      </Screen>
      <Screen name="Step, titleScreen">
        <kit.Step
          buttons={[{ type: 'primary', title: 'save', disabled: true }]}
          enableScrollViewBody
          onBack={nothing}
          titleScreen="my_profile"
        />
      </Screen>
      <Screen name="StepForm">
        <kit.StepForm
          getDico={getDico}
          goBack={nothing}
          icon={<IconPencil />}
          nextAction={nothing}
          skipAction={nothing}
          stepNumber={35}
          subtitle={subTitle}
          title={title}
        />
      </Screen>
      <Screen name="StepForm, loading">
        <kit.StepForm
          getDico={getDico}
          loading
          loadingSkip
          nextAction={nothing}
          skipAction={nothing}
          title={title}
        />
      </Screen>
    </>
  );
}
