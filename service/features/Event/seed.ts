import { instantInDays } from "../../core/dates";
import { people } from "../../core/people";
import { idOf } from "../../core/records";
import type { Fields, Seed } from "../../core/types";

export const seed: Seed["seed"] = (db, { now, business }) => {
	if (business.settings.empty) return;
	const assignedUserIds = people.map(({ login }) => idOf("User", login));
	const createEvent = (day: number, startHour: number, endHour: number, fields: Fields) =>
		db.create(
			"Event",
			{
				startAt: instantInDays(now, day, startHour),
				endAt: instantInDays(now, day, endHour),
				allDay: false,
				assignedUserIds,
				createdAt: now.toISOString(),
				...fields,
			},
			`${fields.title} ${day}`,
		);
	for (let week = 0; week < 52; week++)
		createEvent(7 * week, 7, 7.5, {
			title: "Crew meeting",
			description: "Plan for the week, at the shop.",
			recurringSummary: "Every week",
		});
	createEvent(4, 13, 15, {
		title: "Equipment demo day",
		description: "New battery mowers to try.",
		recurringSummary: null,
	});
};
