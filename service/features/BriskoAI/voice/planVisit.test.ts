import { businessNamed } from "../../../core/business";
import { instantInDays } from "../../../core/dates";
import type { Context } from "../../../core/types";
import { planVisit } from "./planVisit";

test.each([
	["move the visit to tomorrow", 1, 9],
	["move it to tomorrow at 12:30", 1, 12.5],
	["move it to 8 PM, at 8 PM today", 0, 20],
	["postpone it until tomorrow at 1", 1, 13],
	["move it to tomorrow at 12 AM", 1, 0],
])("%s", (task, day, hour) => {
	const { db, now } = businessNamed("plan a visit");
	const visit = db.create("Visit", {
		startAt: instantInDays(now(), 0, 9),
		endAt: instantInDays(now(), 0, 10.5),
	});
	planVisit(visit, task, { db, now: now() } as Context);
	expect([visit.startAt, visit.endAt]).toEqual([
		instantInDays(now(), day, hour),
		instantInDays(now(), day, hour + 1.5),
	]);
});
