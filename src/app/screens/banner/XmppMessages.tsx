import { useDispatch, useSelector, useStore } from 'react-redux';

import { hideNonPremiumRestrict, type ApplicationState } from '@dmrdev/valtry';
import { isSelvane } from '@/app/constants/brand';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { readViewer } from '@/app/hooks/use-viewer';
import { NonPremiumRestrictModal } from '@/app/components/modals/dialogs/NonPremiumRestrictModal';
import { lacksPhoto, openPhotoScreen } from '@/app/modals/main/use-photo-check';
import { TopBand } from '@/app/components/modals/TopBand';
import { useHasSystemWindow } from '@/app/components/modals/windows';
import { closeWindows } from '@/app/navigation/open-windows';
import { TopLayer } from '@/platform/top-layer';

import { Invitation } from './Invitation';
import { MessageComponent, NoticeText } from '@/app/components/modals/MessageComponent';
import { openEvent } from './open-event';
import { AppRating } from './rating/AppRating';
import { useAnnouncements } from './use-announcements';
import { useBanner } from './use-banner';
import { useToasts } from './use-toasts';

interface XmppMessagesProps {
  /** Runs first on every tap. */
  onPress?: () => void;
}

/** The one banner of the app: toasts, and what the chat server announces. */
export function XmppMessages({ onPress }: XmppMessagesProps) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const store = useStore<ApplicationState>();
  const { nonPremiumRestrict, type } = useSelector((state: ApplicationState) => state.showMessage);
  const needsPhoto = useSelector(lacksPhoto);
  const isOverWindow = useHasSystemWindow();
  const banner = useBanner();
  useToasts(banner);
  useAnnouncements(banner);

  if (nonPremiumRestrict)
    return (
      <NonPremiumRestrictModal
        from={type}
        getDico={getDico}
        onDismiss={() => dispatch(hideNonPremiumRestrict())}
        visible
      />
    );

  const { notice, target, isOpen, hide, forget } = banner;

  async function follow() {
    onPress?.();
    if (needsPhoto) {
      await closeWindows();
      return void openPhotoScreen();
    }
    const { photos, arePhotosKnown } = store.getState().monprofil;
    if (!target || (isSelvane && arePhotosKnown && !photos.length)) return;
    hide();
    await closeWindows();
    openEvent(target, readViewer(store.getState()), dispatch);
  }

  return (
    <>
      <AppRating />
      {notice && (
        <TopLayer isOverWindow={isOverWindow} onDismiss={hide}>
          <TopBand duration={500} isOpen={isOpen} onFling={hide} onGone={forget}>
            {notice.invitation ? (
              <Invitation dataInvitation={notice.invitation} onDismiss={hide} />
            ) : (
              <MessageComponent
                onPress={target || onPress || needsPhoto ? follow : undefined}
                testID={`xmpp-message-${notice.kind}`}
                type={notice.kind}
              >
                <NoticeText {...notice} onPressLink={hide} />
              </MessageComponent>
            )}
          </TopBand>
        </TopLayer>
      )}
    </>
  );
}
