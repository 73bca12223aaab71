/*
 * A mutation hook that sends the consent; options are spread last, so a caller's mutationFn would
 * win.
 */
import { useMutation, type UseMutationOptions } from '@tanstack/react-query';

import type { ApiResponse } from '../core/http';
import { sendDataAppConsent, type AppConsent } from './requests';

export const useAppConsentData = (options?: UseMutationOptions<ApiResponse, Error, AppConsent>) =>
  useMutation({ mutationFn: sendDataAppConsent, ...options });
