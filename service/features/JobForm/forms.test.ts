import { businessNamed } from "../../core/business";
import type { Context, Row } from "../../core/types";
import { mutation } from "../RequestCreate/domain";
import { fields } from "../Visit/domain";

it("a visit keeps the forms that were filled in on it when its job gets others", () => {
	const shop = businessNamed("forms");
	shop.reset();
	const { db } = shop;
	const context = { db, business: shop, me: db.all("User")[0], now: shop.now() } as Context;
	const [opening, weekly] = ["Opening", "Weekly"].map((name) => db.create("Form", { name }));
	const jobId = db.create("Job", { formIds: [opening?.id] }).id;
	const [may, june] = ["05", "06"].map((month) =>
		db.create("Visit", { jobId, startAt: `2026-${month}-04T16:00:00.000Z` }),
	) as [Row, Row];
	db.create("Submission", { visitId: may.id, formId: opening?.id });
	mutation?.jobEditJobForms?.({ jobId, input: { formIds: [weekly?.id] } }, context);

	const formsOf = (visit: Row) => fields?.Visit?.jobForms?.(visit, {}, context);
	const countLeft = (visit: Row) => fields?.Visit?.incompleteJobFormsCount?.(visit, {}, context);
	expect([may, june].map(formsOf)).toEqual([[weekly, opening], [weekly]]);
	expect([may, june].map(countLeft)).toEqual([1, 1]);
});
