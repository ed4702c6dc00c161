import type { RequestPermissions } from "../hooks";
import { getRequestActions } from "./requestActions";

const owner = new Proxy({}, { get: () => true }) as RequestPermissions;
const worker = { completeAssignedToAssessments: true } as RequestPermissions;
const assessment = (bookingConfirmation: object | null, more?: object) => ({
	assignedUsers: { nodes: [{ id: "ben" }] },
	bookingConfirmation,
	...more,
});
const [past, future] = [{ startAt: "2020-01-07T16:00:00Z" }, { startAt: "2999-01-07T16:00:00Z" }];
const conversions = ["convertToQuote", "convertToJob"];

it.each([
	["a new one", "NEW", null, owner, ["scheduleAssessment", ...conversions, "archive", "delete"]],
	[
		"a booked one",
		"UPCOMING",
		assessment(null),
		owner,
		["sendBookingConfirmation", "completeAssessment", ...conversions, "archive", "delete"],
	],
	[
		"a confirmed one",
		"TODAY",
		assessment({}),
		owner,
		["completeAssessment", ...conversions, "resendBookingConfirmation", "archive", "delete"],
	],
	["his own one", "UPCOMING", assessment(null), worker, ["completeAssessment"]],
	["his own confirmed one", "TODAY", assessment({}), worker, ["completeAssessment"]],
	["one with a quote", "CONVERTED", null, owner, [...conversions, "delete"]],
	[
		"one that got its quote on the way home",
		"CONVERTED",
		assessment(null, past),
		owner,
		["completeAssessment", ...conversions, "delete"],
	],
	[
		"one that is looked at after a rough quote",
		"CONVERTED",
		assessment(null, future),
		owner,
		["completeAssessment", "sendBookingConfirmation", ...conversions, "delete"],
	],
	[
		"one whose assessment was completed after the quote",
		"CONVERTED",
		assessment({}, { ...past, isComplete: true }),
		owner,
		[...conversions, "uncompleteAssessment", "delete"],
	],
	["an archived one", "ARCHIVED", null, owner, ["unarchive", ...conversions, "delete"]],
	["a finished one", "COMPLETED", null, owner, []],
])("%s", (_what, requestStatus, assessmentFields, permissions, actions) => {
	const request = { requestStatus, assessment: assessmentFields } as never;
	expect(
		getRequestActions({ request, permissions, userId: "ben", hasBookingConfirmations: true }),
	).toEqual(actions);
});
