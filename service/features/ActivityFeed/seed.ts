import { instantInDays } from "../../core/dates";
import { idOf } from "../../core/records";
import type { Fields, Row, Seed } from "../../core/types";
import { feedEntryFor } from "./feedEntry";

export const needs = ["Client", "Invoice", "Job", "Note", "Quote", "Request", "Task", "User"];

export const seed: Seed["seed"] = (db, { now, business, large }) => {
	if (business.settings.empty) return;
	let entryCount = 0;
	const addEntry = (day: number, hour: number, entry: Fields) => {
		entryCount += 1;
		db.create(
			"ActivityFeedNotification",
			{ iconColor: "greyBlue", ...entry, performedAt: instantInDays(now, day, hour) },
			entryCount,
		);
	};
	const sampleRecord = (type: string, name: string | number) =>
		db.getOrThrow(type, idOf(type, name));
	const byClient = (action: string, record: Row) => feedEntryFor({ action, record }, db);
	const byUser = (login: string, action: string, record: Row) =>
		feedEntryFor({ action, record, user: sampleRecord("User", login) }, db);

	addEntry(-1, 19, byClient("approved a quote", sampleRecord("Quote", 44)));
	addEntry(-1, 20, {
		...byClient("asked for changes", sampleRecord("Quote", 43)),
		preview: "Could you leave the lilac by the kitchen window as it is?",
	});
	const request = sampleRecord("Request", "Patio and planting beds");
	addEntry(-2, 8.5, byClient("sent a request", request));
	const completedVisit = db
		.where("Visit", "jobId", idOf("Job", 101))
		.find(({ isComplete }) => isComplete);
	if (completedVisit) addEntry(-2, 11, byUser("dana", "completed a visit", completedVisit));
	const note = sampleRecord("ClientNote", "Harriet Bloom/3");
	addEntry(-3, 10, byUser("dana", "added a note", note));
	addEntry(-4, 17, {
		performedBy: "Harriet Bloom",
		action: "left a review",
		iconName: "starFill",
		iconColor: "yellow",
		preview: "Always on time, and the edges are perfect.",
		deepLink: "/reviews",
		type: "review",
	});
	const client = sampleRecord("Client", "Sofia Lindgren");
	addEntry(-5, 14, byUser("tom", "created a client", client));
	addEntry(-5, 15, byUser("maya", "sent an invoice", sampleRecord("Invoice", 1022)));
	addEntry(-6, 9, {
		performedBy: "Brisko",
		action: "has a tip: let clients book you online",
		iconName: "reminder",
	});
	if (!large) return;
	const repeatedNote = sampleRecord("ClientNote", "Harriet Bloom/0");
	for (let index = 0; index < 992; index++) {
		const login = index % 2 ? "tom" : "dana";
		addEntry(-7 - Math.floor(index / 20), 8 + (index % 9), {
			...byUser(login, "added a note", repeatedNote),
			preview: `Note ${index + 1}`,
		});
	}
};
