import { defaultAccount } from "@/utils/permissions";
import { gqlResponseDataTransformer } from "./gqlResponseDataTransformer";
import type { AccountQuery } from "./query.generated";

const answer = (...features: { name: string; available: boolean; enabled: boolean }[]) =>
	({
		account: {
			id: "MQ==",
			name: "Greenfield",
			createdAt: "2023-03-06T16:20:00.000Z",
			industry: null,
			tester: false,
			companyDetails: null,
			features,
			taxRates: [
				{ id: "1", default: false },
				{ id: "2", default: true },
			],
			settings: {
				calendar: { calendarFirstDay: 1 },
				invoicing: { defaultInvoiceNet: 14 },
				localization: { currencySymbol: "$", dateFormat: "%b %d, %Y", timeFormat: "%l:%M%p" },
				quoting: { contractDisclaimer: null },
			},
		},
		accountUnsafe: { country: "Canada", canToggleBriskoPayments: true, enabledAchPayments: false },
		user: { id: "Mg==", timezone: "Asia/Kolkata" },
	}) as unknown as AccountQuery;

test("every field has a value, whatever the service leaves out", () => {
	const account = gqlResponseDataTransformer(answer());
	expect(Object.keys(account)).toEqual(expect.arrayContaining(Object.keys(defaultAccount)));
	expect(account).toMatchObject({
		industry: "",
		timezone: { name: "Asia/Kolkata", offset: "5.5" },
		defaultTaxRate: { id: "2" },
		allowPaymentToggling: true,
		allowAchPayments: false,
		showRevenueCalculation: true,
	});
});

test("a zone that the phone doesn't know gives way to the phone's own", () => {
	const { timezone } = gqlResponseDataTransformer({
		...answer(),
		user: { id: "Mg==", timezone: "America/Nowhere" },
	});
	expect(timezone).toBe(defaultAccount.timezone);
});

test.each([
	["Automated Reviews", { automatedReviewsAllowed: true, automatedReviewsEnabled: false }],
	["Time Sheets", { timeSheetsAllowed: false }],
	["mobileFlattenedNavEnabled", { mobileFlattenedNavEnabled: false, inVelm: false }],
	["Messaging Center", { messagingCenterEnabled: false }],
])("the feature %s, offered but off", (name, expected) => {
	const offered = gqlResponseDataTransformer(answer({ name, available: true, enabled: false }));
	expect(offered).toMatchObject(expected);
	const on = gqlResponseDataTransformer(answer({ name, available: true, enabled: true }));
	for (const switchName of Object.keys(expected)) expect(on).toHaveProperty(switchName, true);
});
