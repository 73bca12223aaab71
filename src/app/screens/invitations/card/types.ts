import type { ContactRequest } from '@dmrdev/valtry';
import type { Viewer } from '@/app/hooks/use-viewer';

export type CardActions = Record<
  'onOpen' | 'onAccept' | 'onRefuse' | 'onDiscuss' | 'onBlock' | 'onReport',
  (invitation: ContactRequest) => void
>;

export interface CardProps {
  item: ContactRequest;
  viewer: Viewer;
  actions: CardActions;
}
