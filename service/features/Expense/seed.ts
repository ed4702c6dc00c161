import { instantInDays } from "../../core/dates";
import { idOf } from "../../core/records";
import type { Seed } from "../../core/types";

const accountingCodes = ["6100 Fuel", "6200 Materials", "6300 Equipment hire", "6400 Meals"];

export const seed: Seed["seed"] = (db, { now, business }) => {
	db.declareType("AccountingCode");
	db.declareType("Expense");
	if (business.settings.empty) return;
	for (const code of accountingCodes) db.create("AccountingCode", { code }, code);
	db.create(
		"Expense",
		{
			title: "Fuel for the mowers",
			description: "Four cans, for the whole week",
			date: instantInDays(now, -1, 7),
			total: 86.4,
			reimbursableToId: idOf("User", "ben"),
			accountingCodeId: idOf("AccountingCode", "6100 Fuel"),
			createdById: idOf("User", "ben"),
		},
		"Fuel for the mowers",
	);
};
