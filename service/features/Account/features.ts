import type { Context } from "../../core/types";
import { hasAcceptedTerms, paymentsAccountOf } from "../BriskoPayments/account";

/** The features of the sample business. Those in `ofLayout` are only on for users with that layout. */
const names = [
	"Activity Feed",
	"Advanced Quote Customization",
	"Ai Receptionist",
	"Arrival Windows",
	"Automated Reviews",
	"Brisko Assistant",
	"Brisko Payments",
	"Custom Fields",
	"Enhanced Quoting",
	"Expenses",
	"Gps Tracking",
	"Job Forms",
	"Lead Attribution",
	"Lead Organization",
	"Location Timers",
	"Marketing Client Referrals",
	"Messaging Center",
	"On My Way",
	"Progress Invoicing Schedules",
	"Quote Choice Sets",
	"Quote Margins",
	"Quote Templates",
	"Salesperson Attribution",
	"Scheduling Jobs Notes",
	"Self Serve Bookings",
	"Setup Experience",
	"Sms Messaging",
	"Support",
	"Time Sheets",
	"Wisetack",
	"Work Requests",
];
const ofLayout: Record<string, string> = {
	mobileFlattenedNavEnabled: "flattened",
	"Mobile Pos Pilot": "pos",
};
const off = ["Advanced Client Logging"];

/** `lead_attribution` is the key of "Lead Attribution". */
const keyOf = (name: string) => name.toLowerCase().replaceAll(" ", "_");

/** A business that has just signed up can't take cards until the card processor has accepted it. */
const waitsForTerms = (name: string, { business, db }: Context) =>
	name === "Brisko Payments" && business.isSignedUp && !hasAcceptedTerms(paymentsAccountOf({ db }));

export const featuresFor = (context: Context) =>
	[...names, ...Object.keys(ofLayout), ...off].map((name, at) => {
		const { business, me } = context;
		const isOff = off.includes(name) || waitsForTerms(name, context);
		const usual = !isOff && (!ofLayout[name] || ofLayout[name] === me.layout);
		const enabled = business.settings.features?.[name] ?? usual;
		const id = Buffer.from(String(at + 1)).toString("base64");
		return { id, key: keyOf(name), name, enabled, available: enabled || !ofLayout[name] };
	});
