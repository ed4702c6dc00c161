/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type BriskoPaymentsDefaultPaymentPreference =
  | 'ACH'
  | 'ACH_AND_CREDIT_CARD'
  | 'CREDIT_CARD';

export type BriskoPaymentsSettingsQueryVariables = Exact<{
  isAdmin?: boolean | null | undefined;
}>;


export type BriskoPaymentsSettingsQuery = { paymentNotification: { enabled: boolean } | null, autoSendEmailReceipt: { enabled: boolean } | null, payQuotes: { enabled: boolean } | null, payInvoices: { enabled: boolean } | null, mandatoryCardOnFile: { enabled: boolean } | null, mandatoryPaymentMethodOnFile: { enabled: boolean } | null, allowAchPayments: { enabled: boolean } | null, allowTips: { enabled: boolean } | null, briskoPaymentsSettings: { invoicePaymentOptionPreference: BriskoPaymentsDefaultPaymentPreference, quotePaymentOptionPreference: BriskoPaymentsDefaultPaymentPreference, canToggleAchPayments: boolean, canToggleAmexPayments: boolean, canRequestAchLimitIncrease: boolean, achLimits: { monthTransactionLimit: number | null, twentyFourHourTransactionLimit: number | null, singleTransactionLimit: number | null, tier: number | null } | null, achUsage?: { last24Hours: number | null, last30Days: number | null } | null, creditCardLimits: { singleTransactionLimit: number | null, twentyFourHourTransactionLimit: number | null, weekTransactionLimit: number | null, monthTransactionLimit: number | null } | null, creditCardUsage?: { last24Hours: number | null, last7Days: number | null, last30Days: number | null } | null } | null, achEnabledSetting: { enabled: boolean } | null, amexEnabledSetting: { enabled: boolean } | null, briskoPaymentsFees?: { ach: { percent: number | null } | null, creditCard: { centsPerCharge: number | null, percent: number | null } | null } | null, accountPlanInfo?: { mobileCardReaderRate: { centsPerCharge: number | null, percent: number | null } | null } | null, briskoPaymentsManagedAccount: { acceptedTtpIosTos: boolean | null } | null };

export type BriskoPaymentsSettingsDocument = TypedDocumentNode<BriskoPaymentsSettingsQuery, BriskoPaymentsSettingsQueryVariables>;