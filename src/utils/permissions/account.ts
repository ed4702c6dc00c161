import { device } from "@/platform/device";

interface TaxRate {
	id: string;
	name: string;
	label: string;
	description: string | null;
	default: boolean;
	tax: number;
	qboTaxType: string | null;
}

/** The signed-in user's business, as cached on the phone. */
export interface Account {
	name: string;
	ownerName: string;
	country: string;
	industry: string;
	createdAt: string;
	/** An IANA time zone, and its offset from UTC in hours. */
	timezone: { name: string; offset: string };
	/** 1 is Monday, anything else Sunday. */
	calendarFirstDay: number;
	dateFormat: string;
	timeFormat: string;
	currencySymbol: string;
	geoData: { latitude?: number; longitude?: number };
	/** Days until a new invoice is due; 30 when absent. */
	defaultInvoiceNet?: number;
	defaultInvoiceSubject?: string;
	/** Printed below new invoices. */
	defaultContractDisclaimer?: string;
	taxRates: TaxRate[];
	defaultTaxRate?: TaxRate;
	defaultQuotingContractDisclaimer: string;
	mobileHomeNonAdminTreatment: string;
	showRevenueCalculation: boolean;
	advancedQuoteCustomizationEnabled: boolean;
	allowAchPayments: boolean;
	allowPaymentToggling: boolean;
	automatedReviewsAllowed: boolean;
	automatedReviewsEnabled: boolean;
	briskoPaymentsEnabled: boolean;
	enhancedQuotingEnabled: boolean;
	inVelm: boolean;
	isTester: boolean;
	jobFormsEnabled: boolean;
	leadOrganizationEnabled: boolean;
	locationTimersEnabled: boolean;
	messagingCenterEnabled: boolean;
	mobileActivityFeedEnabled: boolean;
	mobileFlattenedNavEnabled: boolean;
	paymentIntegrationsEnabled: boolean;
	qboEnabled: boolean;
	quoteMarginsEnabled: boolean;
	quoteTemplatesEnabled: boolean;
	schedulingJobsNotesEnabled: boolean;
	smsAllowed: boolean;
	smsEnabled: boolean;
	timeSheetsAllowed: boolean;
	workRequestsEnabled: boolean;
}

/** A feature that the account has or lacks, such as "Time Sheets". */
export interface Feature {
	name: string;
	available: boolean;
	enabled: boolean;
}

export interface Lab {
	name: string;
	enabled: boolean;
}

/** Getters, since reading the time zone takes a browser a large part of the start. */
const phoneTimezone: Account["timezone"] = {
	get name() {
		return device.timeZone();
	},
	get offset() {
		return String(-new Date().getTimezoneOffset() / 60);
	},
};

/** Used while no user is signed in. */
export const defaultAccount: Account = {
	name: "",
	ownerName: "",
	country: "",
	industry: "",
	createdAt: "",
	timezone: phoneTimezone,
	calendarFirstDay: 0,
	dateFormat: "",
	timeFormat: "",
	currencySymbol: "",
	geoData: {},
	taxRates: [],
	defaultQuotingContractDisclaimer: "",
	mobileHomeNonAdminTreatment: "on",
	showRevenueCalculation: true,
	advancedQuoteCustomizationEnabled: false,
	allowAchPayments: false,
	allowPaymentToggling: false,
	automatedReviewsAllowed: false,
	automatedReviewsEnabled: false,
	briskoPaymentsEnabled: false,
	enhancedQuotingEnabled: false,
	inVelm: false,
	isTester: false,
	jobFormsEnabled: false,
	leadOrganizationEnabled: false,
	locationTimersEnabled: false,
	messagingCenterEnabled: false,
	mobileActivityFeedEnabled: false,
	mobileFlattenedNavEnabled: false,
	paymentIntegrationsEnabled: false,
	qboEnabled: false,
	quoteMarginsEnabled: false,
	quoteTemplatesEnabled: false,
	schedulingJobsNotesEnabled: false,
	smsAllowed: false,
	smsEnabled: false,
	timeSheetsAllowed: false,
	workRequestsEnabled: false,
};
