import { businessNamed } from "../../core/business";
import { instantInDays } from "../../core/dates";
import type { Context, Row } from "../../core/types";
import { query } from "../Schedule/domain";
import { fields } from "./domain";

test("next week's meeting is on the schedule of who has joined since", () => {
	const { db, now } = businessNamed("meeting");
	const me = db.create("User", { createdAt: now().toISOString() });
	const occursWithin = { startAt: instantInDays(now(), 7), endAt: instantInDays(now(), 8) };
	const context = { db, me } as Context;
	const found = query?.scheduledItems?.({ filter: { occursWithin } }, context) as [Row];
	expect(found.map(({ title }) => title)).toEqual(["Crew meeting"]);
	expect(fields?.Event?.assignedUsers?.(found[0], {}, context)).toContain(me);
	const isComplete = (days: number) =>
		fields?.Event?.isComplete?.(found[0], {}, {
			now: new Date(instantInDays(now(), days)),
		} as Context);
	expect([isComplete(7), isComplete(8)]).toEqual([false, true]);
});
