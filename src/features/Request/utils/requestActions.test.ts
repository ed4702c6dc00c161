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
const later = ["convertToQuote", "convertToJob"];

it.each([
	["a new one", "NEW", null, owner, ["scheduleAssessment", ...later, "archive", "delete"]],
	[
		"a booked one",
		"UPCOMING",
		assessment(null),
		owner,
		["sendBookingConfirmation", "completeAssessment", ...later, "archive", "delete"],
	],
	[
		"a confirmed one",
		"TODAY",
		assessment({}),
		owner,
		["completeAssessment", ...later, "resendBookingConfirmation", "archive", "delete"],
	],
	["his own one", "UPCOMING", assessment(null), worker, ["completeAssessment"]],
	["his own confirmed one", "TODAY", assessment({}), worker, ["completeAssessment"]],
	["one with a quote", "CONVERTED", null, owner, [...later, "delete"]],
	[
		"one that got its quote on the way home",
		"CONVERTED",
		assessment(null, past),
		owner,
		["completeAssessment", ...later, "delete"],
	],
	[
		"one that is looked at after a rough quote",
		"CONVERTED",
		assessment(null, future),
		owner,
		["completeAssessment", "sendBookingConfirmation", ...later, "delete"],
	],
	[
		"one whose assessment was completed after the quote",
		"CONVERTED",
		assessment({}, { ...past, isComplete: true }),
		owner,
		[...later, "uncompleteAssessment", "delete"],
	],
	["an archived one", "ARCHIVED", null, owner, ["unarchive", ...later, "delete"]],
	["a finished one", "COMPLETED", null, owner, []],
])("%s", (_what, requestStatus, given, may, actions) => {
	const request = { requestStatus, assessment: given } as never;
	expect(getRequestActions({ request, may, userId: "ben", confirms: true })).toEqual(actions);
});
