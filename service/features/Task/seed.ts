import { instantInDays } from "../../core/dates";
import { idOf } from "../../core/records";
import type { Seed } from "../../core/types";

interface SampleTask {
	title: string;
	/** The days from today to the task. An unscheduled task has none. */
	day?: number;
	/** A task without an hour takes the whole day. */
	hour?: number;
	assignedLogins: string[];
	client?: string;
	isComplete?: boolean;
}

const sampleTasks: SampleTask[] = [
	{ title: "Pick up mulch at the yard", day: 0, hour: 7, assignedLogins: ["ben"] },
	{
		title: "Call about the spring contract",
		day: 0,
		assignedLogins: ["maya"],
		client: "Northgate Property Management",
	},
	{ title: "Sharpen mower blades", day: 1, hour: 16, assignedLogins: ["dana", "lucia"] },
	{ title: "Order fertilizer", day: -1, hour: 10, assignedLogins: ["tom"], isComplete: true },
	{ title: "Photograph finished beds for the website", assignedLogins: ["maya"] },
];

function scheduleOf({ day, hour }: SampleTask, now: Date) {
	if (day === undefined) return { startAt: null, endAt: null, allDay: false };
	const startHour = hour ?? 0;
	const endHour = hour === undefined ? 23.983 : hour + 0.5;
	return {
		startAt: instantInDays(now, day, startHour),
		endAt: instantInDays(now, day, endHour),
		allDay: hour === undefined,
	};
}

export const seed: Seed["seed"] = (db, { now, business }) => {
	if (business.settings.empty) return;
	for (const task of sampleTasks) {
		const { title, assignedLogins, client, isComplete = false } = task;
		db.create(
			"Task",
			{
				title,
				instructions: null,
				...scheduleOf(task, now),
				isComplete,
				isRecurring: false,
				assignedUserIds: assignedLogins.map((login) => idOf("User", login)),
				clientId: client && idOf("Client", client),
				propertyId: client && idOf("Property", client),
				createdById: idOf("User", "maya"),
			},
			title,
		);
	}
};
