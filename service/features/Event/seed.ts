import { at } from "../../core/day";
import { people } from "../../core/people";
import { idOf } from "../../core/records";
import type { Seed } from "../../core/types";

export const seed: Seed["seed"] = (db, { now, business }) => {
	if (business.settings.empty) return;
	const everybody = people.map(({ login }) => idOf("User", login));
	const events = [
		["Crew meeting", "Plan for the week, at the shop.", 0, 7, 7.5, "Every week"],
		["Equipment demo day", "New battery mowers to try.", 4, 13, 15, null],
	] as const;
	for (const [title, description, day, from, to, recurringSummary] of events)
		db.create(
			"Event",
			{
				title,
				description,
				startAt: at(now, day, from),
				endAt: at(now, day, to),
				allDay: false,
				recurringSummary,
				assignedUserIds: everybody,
			},
			title,
		);
};
