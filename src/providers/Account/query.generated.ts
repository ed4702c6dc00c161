/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type { TypedDocumentNode } from "@apollo/client";
export type Industry =
  | 'APPLIANCE_REPAIR'
  | 'ARBORIST_TREE_CARE'
  | 'BIN_CLEANING'
  | 'CARPET_CLEANING'
  | 'COMMERCIAL_CLEANING'
  | 'COMPUTERS_IT'
  | 'CONSTRUCTION_CONTRACTING'
  | 'ELECTRICAL_CONTRACTOR'
  | 'FLOORING_SERVICE'
  | 'HANDYMAN'
  | 'HOME_THEATER'
  | 'HVAC'
  | 'JUNK_REMOVAL'
  | 'LANDSCAPING_CONTRACTOR'
  | 'LAWN_CARE_LAWN_MAINTENANCE'
  | 'LOCKSMITH'
  | 'MECHANICAL_SERVICE'
  | 'OTHER'
  | 'PAINTING'
  | 'PEST_CONTROL'
  | 'PLUMBING'
  | 'POOL_AND_SPA_SERVICE'
  | 'PRESSURE_WASHING_SERVICE'
  | 'RENOVATIONS'
  | 'RESIDENTIAL_CLEANING'
  | 'ROOFING_SERVICE'
  | 'SECURITY_AND_ALARM'
  | 'SNOW_REMOVAL'
  | 'WINDOW_WASHING';

export type AccountQueryVariables = Exact<{ [key: string]: never; }>;


export type AccountQuery = { account: { createdAt: string, id: string, industry: Industry | null, name: string, tester: boolean, accountOwner: { id: string, name: { full: string } } | null, companyDetails: { coordinates: { latitude: number, longitude: number } | null } | null, features: Array<{ available: boolean, enabled: boolean, name: string }>, settings: { calendar: { calendarFirstDay: number }, invoicing: { defaultInvoiceNet: number | null, defaultInvoiceSubject: string | null, defaultInvoiceContract: string | null }, localization: { currencySymbol: string, dateFormat: string, timeFormat: string }, quoting: { contractDisclaimer: string | null } }, taxRates: Array<{ default: boolean, description: string | null, id: string, label: string, name: string, qboTaxType: string | null, tax: number }> }, accountUnsafe: { canToggleBriskoPayments: boolean, country: string, enabledAchPayments: boolean, id: string }, user: { id: string, timezone: string | null } | null };

export type AccountQueryFragment = { createdAt: string, id: string, industry: Industry | null, name: string, tester: boolean, accountOwner: { id: string, name: { full: string } } | null, companyDetails: { coordinates: { latitude: number, longitude: number } | null } | null, features: Array<{ available: boolean, enabled: boolean, name: string }>, settings: { calendar: { calendarFirstDay: number }, invoicing: { defaultInvoiceNet: number | null, defaultInvoiceSubject: string | null, defaultInvoiceContract: string | null }, localization: { currencySymbol: string, dateFormat: string, timeFormat: string }, quoting: { contractDisclaimer: string | null } }, taxRates: Array<{ default: boolean, description: string | null, id: string, label: string, name: string, qboTaxType: string | null, tax: number }> };

export type AccountUnsafeFragment = { canToggleBriskoPayments: boolean, country: string, enabledAchPayments: boolean, id: string };

export type UserTimezoneFragment = { id: string, timezone: string | null };

export type LabsQueryVariables = Exact<{ [key: string]: never; }>;


export type LabsQuery = { briskoLabs: { nodes: Array<{ enabled: boolean, name: string }> } };

export type FeaturesByKeyQueryVariables = Exact<{ [key: string]: never; }>;


export type FeaturesByKeyQuery = { lead_attribution: { enabled: boolean, id: string } | null, marketing_client_referrals: { enabled: boolean, id: string } | null };

export type AccountDocument = TypedDocumentNode<AccountQuery, AccountQueryVariables>;
export type LabsDocument = TypedDocumentNode<LabsQuery, LabsQueryVariables>;
export type FeaturesByKeyDocument = TypedDocumentNode<FeaturesByKeyQuery, FeaturesByKeyQueryVariables>;