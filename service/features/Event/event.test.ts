import { business } from "../../core/business";
import { at } from "../../core/day";
import type { Context, Row } from "../../core/types";
import { query } from "../Schedule/domain";

test("next week's meeting is on the schedule of who has joined since", () => {
	const { db, now } = business("meeting");
	const me = db.create("User", {});
	const occursWithin = { startAt: at(now(), 7), endAt: at(now(), 8) };
	const found = query?.scheduledItems?.({ filter: { occursWithin } }, { db, me } as Context);
	expect((found as Row[]).map(({ title }) => title)).toEqual(["Crew meeting"]);
});
