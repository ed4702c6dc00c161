import { isVisitFrom } from "./visitsOfJob";

const timezone = "America/Boise";
const sent = (date?: string, time?: string, end?: string) => ({
	title: "Gate",
	schedule: {
		startAt: date ? { date, time, timezone } : undefined,
		endAt: date && end ? { date, time: end, timezone } : undefined,
		teamMemberIdsToAssign: ["1", "2"],
	},
});
const stored = {
	id: "9",
	title: "Gate",
	isDefaultTitle: false,
	// From nine to ten on Thursday in that time zone.
	startAt: "2026-12-24T16:00:00Z",
	endAt: "2026-12-24T17:00:00Z",
	allDay: false,
	assignedUsers: { nodes: [{ id: "2" }, { id: "1" }] },
};

it.each([
	["the same day and hour", sent("2026-12-24", "09:00"), {}, true],
	["the same hours", sent("2026-12-24", "09:00", "10:00"), {}, true],
	["a longer one", sent("2026-12-24", "09:00", "11:00"), {}, false],
	["another hour", sent("2026-12-24", "10:00"), {}, false],
	["the whole day", sent("2026-12-24"), {}, false],
	["no day at all", sent(), {}, false],
	["another team", sent("2026-12-24", "09:00"), { assignedUsers: { nodes: [] } }, false],
	["another title", sent("2026-12-24", "09:00"), { title: "Fence" }, false],
])("recognises whether a visit is the one that was sent: %s", (_, visit, other, expected) => {
	expect(isVisitFrom(visit, { ...stored, ...other })).toBe(expected);
});
