import { useNavigation, useScrollToTop } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { Failure } from '@/app/components/failure/Failure';
import { ChoiceSheet } from '@/app/components/modals/dialogs/ChoiceSheet';
import { SuperInvitationInfo } from '@/app/components/modals/dialogs/explanations';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useSteadyList } from '@/app/hooks/use-steady-list';
import { useToday } from '@/app/hooks/use-today';
import { needsPass, type Viewer } from '@/app/hooks/use-viewer';
import { usePhotoRule } from '@/app/modals/main/use-photo-rule';
import type { Navigation } from '@/app/navigation/routes';
import { FlashList, type FlashListRef } from '@/platform/list';
import { keepSize, PullToRefresh } from '@/platform/scroll';

import { InvitationCard } from '../card/InvitationCard';
import { InvitationSectionHeader } from '../InvitationSectionHeader';
import { FirstLoading, LIST_EDGES, NoInvitations } from '../list-pieces';
import {
  getKey,
  getRowType,
  groupReceived,
  INVITATION_RULES,
  isRecentRefusal,
  orderReceived,
  toRow,
  type Row,
} from '../rows';
import { useAnswering } from '../use-answering';
import { ListHead } from './ListHead';
import { ScrollCaption } from './ScrollCaption';
import { useCardActions } from './use-card-actions';
import { useReceivedList } from './use-received-list';
import { useSeen } from './use-seen';

const CAPTION_FROM = 100;

keepSize('list-received-invitations');

/** A woman answers men's invitations here; a man finds who invited or accepted him. */
export function ReceivedInvitationTab({ viewer }: { viewer: Viewer }) {
  const { getDico } = useDictionary();
  const today = useToday();
  const navigation = useNavigation<Navigation>();
  const withPhoto = usePhotoRule();
  const received = useReceivedList(viewer);
  const { invitations, choice } = received;
  const [overlay, setOverlay] = useState<'choices' | 'superInvitation'>();
  const [isScrolled, setIsScrolled] = useState(false);
  const list = useRef<FlashListRef<Row>>(null);
  useScrollToTop(list);
  const goToTop = () => list.current?.scrollToOffset({ offset: 0, animated: false });

  const hasRefusals = useSelector(
    (state: ApplicationState) =>
      !viewer.isMan && isRecentRefusal(state.refusedContactRequests.data?.[0]),
  );
  const showRefusals = hasRefusals
    ? () => withPhoto(() => navigation.navigate('RefusedInvitation'))
    : undefined;

  const isSorted = !viewer.isMan && choice.value !== '';
  const held = invitations ?? [];
  /** In another order who isn't found any more may stand further down by now. */
  const isWhole = !isSorted || !received.hasMore;
  const news = useSelector((state: ApplicationState) => state.receivedInvitations.news);
  const steady = useSteadyList(isSorted ? held : orderReceived(held, viewer.isMan), {
    ...INVITATION_RULES,
    isNew: (one) => news.includes(getKey(one)),
  });
  useSeen(steady.isAtTop, goToTop);
  const rows = isSorted
    ? steady.entries.map(toRow)
    : groupReceived(steady.entries, viewer.isMan, today);
  const { dialogs, ...answering } = useAnswering(received.noteAnswer);
  const actions = useCardActions(viewer, answering);

  function drawRow({ item: row, index }: { item: Row; index: number }) {
    const viewLastRefuse = index === 0 ? showRefusals : undefined;
    return 'title' in row ? (
      <InvitationSectionHeader
        onShowSuperInvitationDes={() => setOverlay('superInvitation')}
        title={row.title}
        viewLastRefuse={viewLastRefuse}
      />
    ) : (
      <>
        {viewLastRefuse && <InvitationSectionHeader viewLastRefuse={viewLastRefuse} />}
        <InvitationCard
          actions={actions}
          isGone={isWhole && steady.isGone(row.invitation)}
          isMoving={steady.isMoving}
          item={row.invitation}
          viewer={viewer}
        />
      </>
    );
  }

  function choose(value: string) {
    if (received.choose(value)) goToTop();
  }

  if (!invitations && !received.hasFailed) return <FirstLoading />;
  return (
    <View style={styles.tab}>
      <FlashList
        ref={list}
        contentContainerStyle={LIST_EDGES}
        data={rows}
        getItemType={getRowType}
        keyExtractor={({ key }) => key}
        ListEmptyComponent={
          invitations ? (
            <NoInvitations
              isFiltered={choice.value !== ''}
              onShowRefuse={showRefusals}
              testID="empty-received-invitations"
            />
          ) : (
            <Failure onRetry={received.load} />
          )
        }
        ListFooterComponent={
          rows.length && received.hasMore && received.hasFailed ? (
            <Failure onRetry={received.loadMore} />
          ) : null
        }
        ListHeaderComponent={
          <ListHead
            choice={rows.length || choice.value ? choice : undefined}
            isFreeInvitationRemain={needsPass(viewer)}
            onChoose={() => withPhoto(() => setOverlay('choices'))}
          />
        }
        maintainVisibleContentPosition={{ disabled: true }}
        onEndReached={received.loadMore}
        onEndReachedThreshold={0.8}
        onScroll={(event) => {
          steady.onScroll(event);
          setIsScrolled(event.nativeEvent.contentOffset.y > CAPTION_FROM);
        }}
        refreshControl={<PullToRefresh {...received.pull} />}
        renderItem={drawRow}
        testID="list-received-invitations"
      />
      {choice.caption && rows.length > 0 && (
        <ScrollCaption isShown={isScrolled} text={getDico(choice.caption)} />
      )}
      <ChoiceSheet
        choices={received.choices.map(({ value, label }) => ({ value, label: getDico(label) }))}
        chosen={choice.value}
        isBtnCancel={false}
        onChoose={choose}
        onDismiss={() => setOverlay(undefined)}
        title={getDico('invitation_filters.title')}
        visible={overlay === 'choices'}
      />
      <SuperInvitationInfo
        onDismiss={() => setOverlay(undefined)}
        visible={overlay === 'superInvitation'}
      />
      {dialogs}
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 } });
