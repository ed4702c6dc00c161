import type { Account } from "./account";

type Switch = {
	[Name in keyof Account]-?: Account[Name] extends boolean ? Name : never;
}[keyof Account];

/** The account's own switches. Permission rules can check them like features. */
export const ACCOUNT_PERMISSION_KEYS: readonly Switch[] = [
	"advancedQuoteCustomizationEnabled",
	"allowAchPayments",
	"allowPaymentToggling",
	"automatedReviewsAllowed",
	"automatedReviewsEnabled",
	"briskoPaymentsEnabled",
	"enhancedQuotingEnabled",
	"inVelm",
	"isTester",
	"jobFormsEnabled",
	"leadOrganizationEnabled",
	"locationTimersEnabled",
	"messagingCenterEnabled",
	"mobileActivityFeedEnabled",
	"mobileFlattenedNavEnabled",
	"paymentIntegrationsEnabled",
	"qboEnabled",
	"quoteMarginsEnabled",
	"quoteTemplatesEnabled",
	"schedulingJobsNotesEnabled",
	"showRevenueCalculation",
	"smsAllowed",
	"smsEnabled",
	"timeSheetsAllowed",
	"workRequestsEnabled",
];

export type AccountPermissions = Record<Switch, boolean>;

/** The subjects of a user's rights. */
export const USER_PERMISSION_KEYS = [
	"aiReceptionist",
	"clientMedia",
	"clientNotes",
	"clients",
	"expenses",
	"formsAndChecklists",
	"invoiceNotes",
	"invoices",
	"jobNotes",
	"jobs",
	"marketingSuite",
	"pricing",
	"quoteNotes",
	"quotes",
	"reports",
	"scheduledItems",
	"setupExperience",
	"timeSheetEntries",
	"timers",
	"transactions",
	"twoWaySms",
	"workRequestNotes",
	"workRequests",
] as const;

export type UserPermissionKey = (typeof USER_PERMISSION_KEYS)[number];
