import type { Context } from "../../core/types";

/** What the sample business has; the second group is on for the people of one layout only. */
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

export const features = ({ business, me }: Context) =>
	[...names, ...Object.keys(ofLayout), ...off].map((name, at) => {
		const usual = !off.includes(name) && (!ofLayout[name] || ofLayout[name] === me.layout);
		const enabled = business.settings.features?.[name] ?? usual;
		const id = Buffer.from(String(at + 1)).toString("base64");
		return { id, key: keyOf(name), name, enabled, available: enabled || !ofLayout[name] };
	});
