import { encodeId } from "../../core/records";
import type { Context } from "../../core/types";
import { hasAcceptedTerms, paymentsAccountOf } from "../BriskoPayments/account";

/** The features that every user of the sample business has. */
const usualFeatures = [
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
/** The features that only users with this layout have. */
const layoutsByFeature: Record<string, string> = {
	mobileFlattenedNavEnabled: "flattened",
	"Mobile Pos Pilot": "pos",
};
/** The features that are off until a test or a developer turns them on. */
const disabledFeatures = ["Advanced Client Logging"];

/** `lead_attribution` is the key of "Lead Attribution". */
const keyOf = (name: string) => name.toLowerCase().replaceAll(" ", "_");

function isEnabledByDefault(name: string, { business, db, me }: Context): boolean {
	if (disabledFeatures.includes(name)) return false;
	// A business that has just signed up can't take cards until the card processor has accepted it.
	if (name === "Brisko Payments" && business.isSignedUp)
		return hasAcceptedTerms(paymentsAccountOf({ db }));
	const layout = layoutsByFeature[name];
	return !layout || layout === me.layout;
}

export const accountFeaturesFor = (context: Context) =>
	[...usualFeatures, ...Object.keys(layoutsByFeature), ...disabledFeatures].map((name, index) => {
		const enabled = context.business.settings.features?.[name] ?? isEnabledByDefault(name, context);
		return {
			id: encodeId(index + 1),
			key: keyOf(name),
			name,
			enabled,
			available: enabled || !layoutsByFeature[name],
		};
	});
