import { instantInDays } from "../../core/dates";
import { idOf } from "../../core/records";
import type { Seed } from "../../core/types";

export const needs: Seed["needs"] = ["Job"];

/** The crews tracked the visits that they completed in the last week. */
export const seed: Seed["seed"] = (db, { now, business }) => {
	const weekAgo = instantInDays(now, -7);
	const approvedUntil = instantInDays(now, -2);
	for (const visit of db.all("Visit")) {
		if (!visit.isComplete || visit.startAt < weekAgo) continue;
		for (const userId of visit.assignedUserIds)
			db.create(
				"TimeSheetEntry",
				{
					userId,
					visitId: visit.id,
					startAt: visit.startAt,
					endAt: visit.endAt,
					finalDuration: (Date.parse(visit.endAt) - Date.parse(visit.startAt)) / 1000,
					ticking: false,
					approved: visit.startAt < approvedUntil,
					createdAt: visit.startAt,
				},
				`${visit.id}/${userId}`,
			);
	}
	db.declareType("TimeSheetEntry");
	if (business.settings.empty) return;
	db.create(
		"TimeSheetEntry",
		{
			userId: idOf("User", "maya"),
			visitId: null,
			startAt: instantInDays(now, -3, 22),
			endAt: instantInDays(now, -2, 6),
			finalDuration: 8 * 3600,
			ticking: false,
			approved: false,
			note: "Burst pipe at the greenhouse",
			createdAt: instantInDays(now, -3, 22),
		},
		"the night of the burst pipe",
	);
};
