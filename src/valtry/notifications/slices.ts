import { slice } from '../core/state/slice';
import { displayXmppNotification, hideXmppNotification, type RealTimeBody } from './actions';
import { notifications } from './list-slice';
import { statistic } from './statistic-slice';

interface BannerState {
  notification?: RealTimeBody;
  display: boolean;
}

const noBanner: BannerState = { display: false };

export const notificationSlices = {
  notifications,
  statistic,
  // What was shown stays: the banner shows only what differs from it.
  xmppNotification: slice(noBanner)
    .on(displayXmppNotification, ({ notification }) => ({ notification, display: true }))
    .on(hideXmppNotification, { display: false }),
};
