import { tzOffset } from "@date-fns/tz";
import { isKnownTimeZone } from "@/utils/format";
import { type Account, defaultAccount, type Feature } from "@/utils/permissions";
import type { AccountQuery } from "./query.generated";

/**
 * The features that determine properties of the account: "Job Forms" sets `jobFormsEnabled`. If the account
 * lacks the feature, the property keeps its default.
 */
const featuresByProperty = {
	advancedQuoteCustomizationEnabled: ["Advanced Quote Customization", "enabled"],
	automatedReviewsAllowed: ["Automated Reviews", "available"],
	automatedReviewsEnabled: ["Automated Reviews", "enabled"],
	briskoPaymentsEnabled: ["Brisko Payments", "enabled"],
	enhancedQuotingEnabled: ["Enhanced Quoting", "enabled"],
	inVelm: ["mobileFlattenedNavEnabled", "enabled"],
	jobFormsEnabled: ["Job Forms", "enabled"],
	leadOrganizationEnabled: ["Lead Organization", "enabled"],
	locationTimersEnabled: ["Location Timers", "enabled"],
	messagingCenterEnabled: ["Messaging Center", "enabled"],
	mobileActivityFeedEnabled: ["Mobile Activity Feed", "enabled"],
	mobileFlattenedNavEnabled: ["mobileFlattenedNavEnabled", "enabled"],
	paymentIntegrationsEnabled: ["Payment Integrations", "enabled"],
	qboEnabled: ["Qbo", "enabled"],
	quoteMarginsEnabled: ["Quote Margins", "enabled"],
	quoteTemplatesEnabled: ["Quote Templates", "enabled"],
	schedulingJobsNotesEnabled: ["Scheduling Jobs Notes", "enabled"],
	smsAllowed: ["Sms Messaging", "available"],
	smsEnabled: ["Sms Messaging", "enabled"],
	// This is `enabled`, not `available`, since that is what the permission rules need.
	timeSheetsAllowed: ["Time Sheets", "enabled"],
	workRequestsEnabled: ["Work Requests", "enabled"],
} as const satisfies Partial<Record<keyof Account, [string, "available" | "enabled"]>>;

function getFeatureProperties(features: readonly Feature[]): Partial<Account> {
	const featuresByName = new Map(features.map((feature) => [feature.name.toLowerCase(), feature]));
	const properties: Record<string, boolean> = {};
	for (const [property, [featureName, field]] of Object.entries(featuresByProperty)) {
		const feature = featuresByName.get(featureName.toLowerCase());
		if (feature) properties[property] = feature[field];
	}
	return properties;
}

/** Falls back to the phone's time zone if it doesn't know the account's, since all dates would be invalid. */
export const timezoneOf = (name: string | null | undefined): Account["timezone"] =>
	name && isKnownTimeZone(name)
		? { name, offset: String(tzOffset(name, new Date()) / 60) }
		: defaultAccount.timezone;

/** Converts the service's answer to the app's `Account`. */
export function gqlResponseDataTransformer({
	account,
	accountUnsafe,
	user,
}: AccountQuery): Account {
	const { settings, companyDetails, taxRates } = account;
	const { latitude, longitude } = companyDetails?.coordinates ?? {};
	const defaultTaxRate = taxRates.find((rate) => rate.default);
	return {
		...defaultAccount,
		...getFeatureProperties(account.features),
		name: account.name ?? "",
		ownerName: account.accountOwner?.name.full ?? "",
		country: accountUnsafe.country ?? "",
		industry: account.industry ?? "",
		createdAt: account.createdAt,
		timezone: timezoneOf(user?.timezone),
		calendarFirstDay: settings.calendar.calendarFirstDay,
		dateFormat: settings.localization.dateFormat,
		timeFormat: settings.localization.timeFormat,
		currencySymbol: settings.localization.currencySymbol,
		geoData: { latitude, longitude },
		defaultInvoiceNet: settings.invoicing.defaultInvoiceNet ?? undefined,
		defaultInvoiceSubject: settings.invoicing.defaultInvoiceSubject ?? undefined,
		defaultContractDisclaimer: settings.invoicing.defaultInvoiceContract ?? undefined,
		taxRates,
		defaultTaxRate,
		defaultQuotingContractDisclaimer: settings.quoting.contractDisclaimer ?? "",
		isTester: account.tester,
		allowAchPayments: accountUnsafe.enabledAchPayments,
		allowPaymentToggling: accountUnsafe.canToggleBriskoPayments,
	};
}
