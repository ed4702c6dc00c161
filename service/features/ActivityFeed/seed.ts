import { instantInDays } from "../../core/dates";
import { idOf } from "../../core/records";
import type { Fields, Seed } from "../../core/types";
import { entryOf } from "./entry";

export const needs = ["Client", "Invoice", "Job", "Note", "Quote", "Request", "Task", "User"];

export const seed: Seed["seed"] = (db, { now, business, large }) => {
	if (business.settings.empty) return;
	let count = 0;
	const add = (day: number, hour: number, entry: Fields) => {
		count += 1;
		const performedAt = instantInDays(now, day, hour);
		db.create("ActivityFeedNotification", { iconColor: "greyBlue", ...entry, performedAt }, count);
	};
	const done = (action: string, type: string, name: string | number, by?: string) =>
		entryOf(action, db.getOrThrow(type, idOf(type, name)), db, db.get(by && idOf("User", by)));

	add(-1, 19, done("approved a quote", "Quote", 44));
	add(-1, 20, {
		...done("asked for changes", "Quote", 43),
		preview: "Could you leave the lilac by the kitchen window as it is?",
	});
	add(-2, 8.5, done("sent a request", "Request", "Patio and planting beds"));
	const visit = db.all("Visit").find((one) => one.isComplete && one.jobId === idOf("Job", 101));
	if (visit) add(-2, 11, entryOf("completed a visit", visit, db, db.get(idOf("User", "dana"))));
	add(-3, 10, done("added a note", "ClientNote", "Harriet Bloom/3", "dana"));
	add(-4, 17, {
		performedBy: "Harriet Bloom",
		action: "left a review",
		iconName: "starFill",
		iconColor: "yellow",
		preview: "Always on time, and the edges are perfect.",
		deepLink: "/reviews",
		type: "review",
	});
	add(-5, 14, done("created a client", "Client", "Sofia Lindgren", "tom"));
	add(-5, 15, done("sent an invoice", "Invoice", 1022, "maya"));
	add(-6, 9, {
		performedBy: "Brisko",
		action: "has a tip: let clients book you online",
		iconName: "reminder",
	});
	if (!large) return;
	for (let index = 0; index < 992; index++)
		add(-7 - Math.floor(index / 20), 8 + (index % 9), {
			...done("added a note", "ClientNote", "Harriet Bloom/0", index % 2 ? "tom" : "dana"),
			preview: `Note ${index + 1}`,
		});
};
