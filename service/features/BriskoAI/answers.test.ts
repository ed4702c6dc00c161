import { businessNamed } from "../../core/business";
import { instantInDays } from "../../core/dates";
import { idOf } from "../../core/records";
import type { Context } from "../../core/types";
import { answerTo } from "./answers";

test("the assistant knows who owes money, the user's visits of today, and how to archive", () => {
	const { db, now } = businessNamed("answers");
	const me = db.create("User", {
		permissions: db.getOrThrow("User", idOf("User", "maya")).permissions,
	});
	const context = { db, me, now: now() } as Context;
	const responseTo = (question: string) => answerTo(question, context)?.response;

	for (const question of ["How much am I owed?", "Did Desmond pay?"])
		expect(responseTo(question)).toMatch(/^\*\*\d+ clients owe you \$/);
	expect(responseTo("How do I archive a client?")).toContain("*Archive*");

	expect(responseTo("What's next?")).toBe("You have **no visits** today.");
	const planVisit = (title: string, day: number, hour: number, user = me) =>
		db.create("Visit", {
			title,
			startAt: instantInDays(now(), day, hour),
			assignedUserIds: [user.id],
		});
	planVisit("Hedge", 0, 13);
	planVisit("Lawn", 0, 9.5);
	planVisit("Gutters", 1, 8);
	planVisit("Roof", 0, 8, db.all("User")[0]);
	expect(responseTo("What's next?")).toBe(
		"You have **2 visits** today.\n\n1. 9:30 AM: Lawn\n2. 1:00 PM: Hedge",
	);
});
