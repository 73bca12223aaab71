import { IconInBox } from '@/app/components/containers';
import { IconReport } from '@/app/icons/chat';
import { STYLES } from '@/app/theme';

export const ReportSign = () => (
  <IconInBox color={STYLES.SEA_050}>
    <IconReport color={STYLES.SEA_600} />
  </IconInBox>
);
