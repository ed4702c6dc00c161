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

export type AccountWithSetupWizardFragment = { industry: Industry | null, name: string, phone: string | null, accountOwner: { name: { full: string } } | null, setupWizard: { companySize: string | null, completed: boolean, heardAboutUs: string | null, smsOptIn: boolean | null, questionsAndAnswers: Array<{ question: string, answer: string }> } | null };

export type SetupWizardStateQueryVariables = Exact<{ [key: string]: never; }>;


export type SetupWizardStateQuery = { account: { industry: Industry | null, name: string, phone: string | null, accountOwner: { name: { full: string } } | null, setupWizard: { companySize: string | null, completed: boolean, heardAboutUs: string | null, smsOptIn: boolean | null, questionsAndAnswers: Array<{ question: string, answer: string }> } | null } };

export type SetupWizardStateDocument = TypedDocumentNode<SetupWizardStateQuery, SetupWizardStateQueryVariables>;