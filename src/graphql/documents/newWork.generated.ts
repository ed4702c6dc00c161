/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
export type JobsCountQueryVariables = Exact<{ [key: string]: never; }>;


export type JobsCountQuery = { jobs: { totalCount: number } };

export type InvoicesAndQuotesCountQueryVariables = Exact<{ [key: string]: never; }>;


export type InvoicesAndQuotesCountQuery = { invoices: { totalCount: number }, quotes: { totalCount: number } };

export type AccountArrivalWindowSettingsQueryVariables = Exact<{ [key: string]: never; }>;


export type AccountArrivalWindowSettingsQuery = { account: { id: string, arrivalWindowSettings: { centered: boolean, defaultDuration: number, id: string, showOnboarding: boolean } | null } };
