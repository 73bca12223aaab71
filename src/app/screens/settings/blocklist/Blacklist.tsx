import { useNavigation } from '@react-navigation/native';
import { use, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { limitVisitProfile, type Utilisateur } from '@dmrdev/valtry';
import { IconInBox } from '@/app/components/containers';
import { Failure } from '@/app/components/failure/Failure';
import { PanelText, PanelTitle } from '@/app/components/frames/Panel';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconBlacklistSetting } from '@/app/icons/settings';
import { MainContext } from '@/app/modals/main/MainContext';
import { SPACING, STYLES } from '@/app/theme';
import { FlashList } from '@/platform/list';
import { PullToRefresh } from '@/platform/scroll';

import { Page, PageModal, type DialogProps } from '../Page';
import { BlockedRow } from './BlockedRow';
import { useBlocklist } from './use-blocklist';

export function Blacklist({ visible, onDismiss }: DialogProps) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { isShowForcePhoto, onCheckPhotoUser } = use(MainContext);
  const chosen = useRef<Utilisateur>(undefined);

  function choose(member: Utilisateur) {
    onDismiss();
    if (isShowForcePhoto) onCheckPhotoUser();
    else chosen.current = member;
  }

  /** Not before the modal has gone: it would lie over the profile. */
  function openChosen() {
    const guest = chosen.current;
    chosen.current = undefined;
    if (!guest?.uuid) return;
    const params = { uuid: guest.uuid, guest, showAnswerInvitation: false, isFromBlacklist: true };
    dispatch(limitVisitProfile(() => navigation.navigate('Profile', params)));
  }

  return (
    <PageModal onDismiss={onDismiss} onModalHide={openChosen} visible={visible}>
      <Page onBack={onDismiss} testID="modal-blocklist">
        <BlockedMembers onChoose={choose} />
      </Page>
    </PageModal>
  );
}

function BlockedMembers({ onChoose }: { onChoose: (member: Utilisateur) => void }) {
  const { getDico } = useDictionary();
  const { entries, isEmpty, isFetching, error, isBusy, unblocking, refresh, loadMore, unblock } =
    useBlocklist();
  return (
    <FlashList
      contentContainerStyle={styles.list}
      data={entries}
      keyExtractor={({ profil }) => String(profil.uuid)}
      ListFooterComponent={
        <View style={styles.footer}>
          {isFetching && <LoadingMaterialIndicator color={STYLES.SUCCESS_500} />}
          {error ? <Failure onRetry={entries.length ? loadMore : refresh} /> : null}
          {isEmpty && <PanelText>{getDico('blacklist_empty')}</PanelText>}
        </View>
      }
      ListHeaderComponent={
        <View style={styles.head}>
          <IconInBox color={STYLES.GREEN_050}>
            <IconBlacklistSetting />
          </IconInBox>
          <PanelTitle>{getDico('blacklist_title')}</PanelTitle>
        </View>
      }
      onEndReached={() => entries.length > 0 && !error && loadMore()}
      onEndReachedThreshold={0.2}
      refreshControl={<PullToRefresh onRefresh={refresh} refreshing={false} />}
      renderItem={({ item }) => (
        <BlockedRow
          isLocked={isBusy}
          isUnblocking={item === unblocking}
          member={item.profil}
          onPress={() => onChoose(item.profil)}
          onUnblock={() => unblock(item)}
        />
      )}
      showsVerticalScrollIndicator={false}
      testID="blocklist"
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: SPACING.SPACE_16 },
  head: { alignItems: 'center', gap: SPACING.SPACE_16, paddingVertical: SPACING.SPACE_24 },
  footer: { paddingVertical: SPACING.SPACE_24 },
});
