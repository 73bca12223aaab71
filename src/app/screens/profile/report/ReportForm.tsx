import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { selectIsPremium } from '@dmrdev/valtry';
import { CenterModal } from '@/app/components';
import { useIsMounted, useOnChange, useTimeout } from '@/app/hooks';

import { DescriptionStep } from './DescriptionStep';
import { ReasonStep } from './ReasonStep';

/** A report always blocks the member, too. */
export type ReportAbuseValues = { blacklist: 1; type: number; description: string };

interface ReportFormProps {
  /** The member who is reported. */
  about?: number;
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
export function ReportForm({ about, visible, onDismiss, onReport }: ReportFormProps) {
  const isPremium = useSelector(selectIsPremium);
  const [draft, setDraft] = useState(EMPTY);
  const [isDescribing, setIsDescribing] = useState(false);
  const [isSending, setIsSending] = useState(false);
  const isMounted = useIsMounted();
  const { type, description } = draft;

  useOnChange(visible, () => {
    if (visible && isPremium) setDraft(EMPTY);
  });
  useTimeout(() => setDraft(EMPTY), !visible && draft !== EMPTY && FORGET_AFTER, draft);

  function dismiss() {
    setIsDescribing(false);
    onDismiss();
  }

  async function report() {
    if (!type || isSending) return;
    setIsSending(true);
    const { error } = await onReport({ blacklist: 1, type, description });
    setIsSending(false);
    if (!error && isMounted()) dismiss();
  }

  return (
    <CenterModal
      childStyle={isDescribing && styles.page}
      containerStyle={isDescribing && styles.screen}
      fullScreen={isDescribing}
      listInModal
      onDismiss={dismiss}
      testID="report-form"
      visible={visible}
    >
      {isDescribing ? (
        <DescriptionStep
          about={about}
          description={description}
          isSending={isSending}
          onBack={() => setIsDescribing(false)}
          onChange={(text) => setDraft({ type, description: text })}
          onLeave={dismiss}
          onSubmit={report}
        />
      ) : (
        <ReasonStep
          chosen={type}
          onCancel={dismiss}
          onChoose={(id) => setDraft({ type: id, description })}
          onSubmit={() => setIsDescribing(true)}
        />
      )}
    </CenterModal>
  );
}

const styles = StyleSheet.create({
  // The header keeps clear of the status bar itself.
  screen: { paddingTop: 0 },
  page: { flex: 1 },
});
