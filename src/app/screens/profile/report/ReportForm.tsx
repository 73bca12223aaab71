import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { selectIsPremium, type Id } from '@dmrdev/valtry';
import { CenterModal } from '@/app/components/modals/shells/CenterModal';
import { useIsMounted } from '@/app/hooks/use-is-mounted';
import { useOnChange } from '@/app/hooks/use-on-change';
import { useTimeout } from '@/app/hooks/use-timeout';

import { DescriptionStep } from './DescriptionStep';
import { ReasonStep } from './ReasonStep';

/** A report always blocks the member, too. */
export type ReportAbuseValues = { blacklist: 1; type: number; description: string };

interface ReportFormProps {
  /** The member who is reported. */
  about?: Id;
  visible: boolean;
  onDismiss: () => void;
  /** The host sends the report. The form keeps its text until the server has taken that. */
  onReport: (values: ReportAbuseValues) => Promise<{ error?: string }>;
}

interface Draft {
  type?: number;
  description: string;
}

const EMPTY: Draft = { description: '' };
const FORGET_AFTER = 1000;

/** Asks why a member is reported, and then what has happened. */
export function ReportForm({ visible, onDismiss, ...form }: ReportFormProps) {
  const isPremium = useSelector(selectIsPremium);
  const [draft, setDraft] = useState(EMPTY);
  const [isDescribing, setIsDescribing] = useState(false);

  useOnChange(visible, () => {
    if (visible && isPremium) setDraft(EMPTY);
  });
  useTimeout(() => setDraft(EMPTY), !visible && draft !== EMPTY && FORGET_AFTER, draft);

  function dismiss() {
    setIsDescribing(false);
    onDismiss();
  }

  return (
    <CenterModal
      childStyle={isDescribing && styles.page}
      fullScreen={isDescribing}
      listInModal
      onDismiss={dismiss}
      testID="report-form"
      visible={visible}
    >
      <Steps
        {...form}
        draft={draft}
        isDescribing={isDescribing}
        onDismiss={dismiss}
        setDraft={setDraft}
        setIsDescribing={setIsDescribing}
      />
    </CenterModal>
  );
}

interface StepsProps extends Omit<ReportFormProps, 'visible'> {
  draft: Draft;
  setDraft: (draft: Draft) => void;
  isDescribing: boolean;
  setIsDescribing: (isDescribing: boolean) => void;
}

/** These last for one opening: what was sent in an earlier one mustn't hold up or close the next. */
function Steps({ about, draft, setDraft, isDescribing, setIsDescribing, ...exits }: StepsProps) {
  const [isSending, setIsSending] = useState(false);
  const isMounted = useIsMounted();
  const { type, description } = draft;

  async function report() {
    if (!type || isSending) return;
    setIsSending(true);
    const { error } = await exits.onReport({ blacklist: 1, type, description });
    setIsSending(false);
    if (!error && isMounted()) exits.onDismiss();
  }

  return isDescribing ? (
    <DescriptionStep
      about={about}
      description={description}
      isSending={isSending}
      onBack={() => setIsDescribing(false)}
      onChange={(text) => setDraft({ type, description: text })}
      onLeave={exits.onDismiss}
      onSubmit={report}
    />
  ) : (
    <ReasonStep
      chosen={type}
      onCancel={exits.onDismiss}
      onChoose={(id) => setDraft({ type: id, description })}
      onSubmit={() => setIsDescribing(true)}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
