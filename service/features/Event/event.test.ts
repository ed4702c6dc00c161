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
	const scheduledItems = query?.scheduledItems?.({ filter: { occursWithin } }, context) as [Row];
	expect(scheduledItems.map(({ title }) => title)).toEqual(["Crew meeting"]);
	const [meeting] = scheduledItems;
	expect(fields?.Event?.assignedUsers?.(meeting, {}, context)).toContain(me);
	const isCompleteOn = (day: number) =>
		fields?.Event?.isComplete?.(meeting, {}, {
			now: new Date(instantInDays(now(), day)),
		} as Context);
	expect([isCompleteOn(7), isCompleteOn(8)]).toEqual([false, true]);
});
