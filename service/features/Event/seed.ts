import { instantInDays } from "../../core/dates";
import { people } from "../../core/people";
import { idOf } from "../../core/records";
import type { Seed } from "../../core/types";

export const seed: Seed["seed"] = (db, { now, business }) => {
	if (business.settings.empty) return;
	const crew = people.map(({ login }) => idOf("User", login));
	const meetings = Array.from(
		{ length: 52 },
		(_, week) =>
			["Crew meeting", "Plan for the week, at the shop.", week * 7, 7, 7.5, "Every week"] as const,
	);
	const events = [
		...meetings,
		["Equipment demo day", "New battery mowers to try.", 4, 13, 15, null] as const,
	];
	for (const [title, description, day, from, to, recurringSummary] of events)
		db.create(
			"Event",
			{
				title,
				description,
				startAt: instantInDays(now, day, from),
				endAt: instantInDays(now, day, to),
				allDay: false,
				recurringSummary,
				assignedUserIds: crew,
				createdAt: now.toISOString(),
			},
			`${title} ${day}`,
		);
};
