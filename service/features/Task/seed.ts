import { instantInDays } from "../../core/dates";
import { idOf } from "../../core/records";
import type { Seed } from "../../core/types";

const tasks: [
	title: string,
	day: number | undefined,
	hour: number | undefined,
	who: string[],
	client?: string,
][] = [
	["Pick up mulch at the yard", 0, 7, ["ben"]],
	["Call about the spring contract", 0, undefined, ["maya"], "Northgate Property Management"],
	["Sharpen mower blades", 1, 16, ["dana", "lucia"]],
	["Order fertilizer", -1, 10, ["tom"]],
	["Photograph finished beds for the website", undefined, undefined, ["maya"]],
];

export const seed: Seed["seed"] = (db, { now, business }) => {
	if (business.settings.empty) return;
	for (const [title, day, hour, who, client] of tasks)
		db.create(
			"Task",
			{
				title,
				instructions: null,
				startAt: day === undefined ? null : instantInDays(now, day, hour ?? 0),
				endAt:
					day === undefined
						? null
						: instantInDays(now, day, hour === undefined ? 23.983 : hour + 0.5),
				allDay: day !== undefined && hour === undefined,
				isComplete: title === "Order fertilizer",
				isRecurring: false,
				assignedUserIds: who.map((login) => idOf("User", login)),
				clientId: client && idOf("Client", client),
				propertyId: client && idOf("Property", client),
				createdById: idOf("User", "maya"),
			},
			title,
		);
};
