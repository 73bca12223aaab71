import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** What our own layer says; the card company's package has its own words. */
export type CardTexts = Record<'failed' | 'noConnection' | 'bank' | 'close', string>;

export interface CardSetup {
  publishableKey: string;
  /** By which the bank's page leads back. */
  urlScheme: string;
  texts: CardTexts;
}

export interface CardFormProps {
  placeholders: Record<'number' | 'expiration' | 'cvc' | 'postalCode', string>;
  /** For screen readers. */
  labels: Record<'expiration' | 'country', string>;
  defaultCountry: string;
  colors: Record<
    'text' | 'placeholder' | 'background' | 'border' | 'error' | 'lightPage' | 'darkPage',
    string
  >;
  fontFamily: string;
  /** Our own form then marks also what is still empty. */
  marksMissing: boolean;
  /** Only of our own form: the card company's has one height. */
  style?: StyleProp<ViewStyle>;
  /** Nothing else of the card leaves the form. */
  onChange: (card: { country: string; complete: boolean }) => void;
}

export interface CardError {
  type?: string;
  /** "Canceled": the member closed the bank's page. */
  code?: string;
  declineCode?: string;
  localizedMessage?: string;
}

export interface CardService {
  /** Fails where no card can be taken. */
  init(setup: CardSetup): Promise<void>;
  CardForm: ComponentType<CardFormProps>;
  /**
   * Uses the card in the form that is shown: to pay, or to be saved for later payments, whichever
   * the secret is for. Without an error it went through.
   */
  confirm(clientSecret: string, country: string): Promise<{ error?: CardError }>;
  /** Whether it went through, at any time. No is also said where nobody answers. */
  hasSucceeded(clientSecret: string): Promise<boolean>;
}
