import type { ApplicationState } from '@dmrdev/valtry';

export const selectIsDown = ({ apiError }: ApplicationState) => apiError.error === 503;
