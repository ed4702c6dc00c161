import type { RequestPermissions } from "../hooks";
import { getRequestActions } from "./requestActions";

const owner = new Proxy({}, { get: () => true }) as RequestPermissions;
const worker = { completeAssignedToAssessments: true } as RequestPermissions;
const assessment = (bookingConfirmation: object | null) => ({
	assignedUsers: { nodes: [{ id: "ben" }] },
	bookingConfirmation,
});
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
	["an archived one", "ARCHIVED", null, owner, ["unarchive", ...later, "delete"]],
	["a finished one", "COMPLETED", null, owner, []],
])("%s", (_what, requestStatus, given, may, actions) => {
	const request = { requestStatus, assessment: given } as never;
	expect(getRequestActions({ request, may, userId: "ben", confirms: true })).toEqual(actions);
});
