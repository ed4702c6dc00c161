/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type BriskoPaymentsSettingsName =
  | 'ALLOW_ACH_PAYMENTS'
  | 'ALLOW_TIPS'
  | 'AMERICAN_EXPRESS_PAYMENTS'
  | 'AUTO_SEND_EMAIL_RECEIPT'
  | 'MANDATORY_CARD_ON_FILE'
  | 'MANDATORY_PAYMENT_METHOD_ON_FILE'
  | 'PAYMENT_NOTIFICATION'
  | 'PAY_INVOICES'
  | 'PAY_QUOTE_DEPOSITS';

export type UpdateBriskoPaymentsSettingsMutationVariables = Exact<{
  name: BriskoPaymentsSettingsName;
  enabled: boolean;
}>;


export type UpdateBriskoPaymentsSettingsMutation = { updateBriskoPaymentsSettings: { enabled: boolean | null } | null };

export type UpdateBriskoPaymentsSettingsDocument = TypedDocumentNode<UpdateBriskoPaymentsSettingsMutation, UpdateBriskoPaymentsSettingsMutationVariables>;