import { idOf } from "../../core/records";
import type { Seed } from "../../core/types";

const settingId = (name: string) => idOf("AccountSetting", name);

/** The business's logo: two leaves on green. */
const LOGO = `data:image/svg+xml,${encodeURIComponent(
	`<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 96 96"><rect width="96" height="96" rx="18" fill="#1f5c3a"/><path d="M48 78V46" stroke="#fff" stroke-width="5" stroke-linecap="round"/><path d="M48 56C30 56 22 46 22 32c16 0 26 8 26 24z" fill="#fff"/><path d="M48 48c0-16 9-26 27-26 0 16-9 26-27 26z" fill="#b5d98a"/></svg>`,
)}`;

const taxRates = [
	{ name: "Idaho sales tax", tax: 6, description: "State of Idaho", isDefault: true },
	{
		name: "Sales tax in McCall",
		tax: 7,
		description: "State of Idaho and the city",
		isDefault: false,
	},
	{ name: "Exempt", tax: 0, description: "Registered charities", isDefault: false },
];

export const seed: Seed["seed"] = (db, { business }) => {
	db.create(
		"Account",
		{
			name: "Greenfield Lawn & Garden",
			createdAt: "2023-03-06T16:20:00.000Z",
			industry: "LANDSCAPING_CONTRACTOR",
			tester: false,
			country: "United States",
			canToggleBriskoPayments: true,
			enabledAchPayments: true,
			companyDetails: {
				name: "Greenfield Lawn & Garden",
				phone: "(208) 555-0100",
				email: { raw: "office@greenfield.example", isValid: true },
				websiteUrl: "https://greenfield.example",
				logoUrl: LOGO,
				address: "310 W Idaho Street, Boise, Idaho 83702",
				street1: "310 W Idaho Street",
				street2: "",
				city: "Boise",
				province: "Idaho",
				postalCode: "83702",
				country: "United States",
				coordinates: {
					latitude: 43.6121,
					longitude: -116.1996,
					latitudeString: "43.6121",
					longitudeString: "-116.1996",
					point: "43.6121,-116.1996",
				},
			},
			settings: {
				calendar: { calendarFirstDay: 1 },
				invoicing: {
					defaultInvoiceNet: 14,
					defaultInvoiceSubject: "For Services Rendered",
					defaultInvoiceContract: "Thank you for your business. Please pay within 14 days.",
				},
				localization: { currencySymbol: "$", dateFormat: "%b %d, %Y", timeFormat: "%l:%M%p" },
				quoting: {
					contractDisclaimer:
						"This quote is valid for the next 30 days, after which values may be subject to change.",
				},
			},
			jobFormsSettings: { id: settingId("forms"), enabled: true },
			arrivalWindowSettings: {
				id: settingId("arrival"),
				centered: false,
				defaultDuration: 60,
				showOnboarding: false,
			},
			locationTimersSettings: { id: settingId("timers"), enabled: true, mode: "REMINDER" },
			setupWizard:
				business.pointOfSale === "start"
					? { completed: false, questionsAndAnswers: [] }
					: {
							companySize: "4-10 people",
							completed: true,
							heardAboutUs: "Friend",
							smsOptIn: true,
							questionsAndAnswers: [{ question: "business_goals", answer: "Win more work" }],
						},
		},
		"greenfield",
	);
	for (const { name, tax, description, isDefault } of taxRates)
		db.create(
			"TaxRate",
			{ name, tax, description, label: `${name} (${tax}%)`, default: isDefault },
			name,
		);
};
