import { at } from "../../core/day";
import type { Seed } from "../../core/types";

export const needs: Seed["needs"] = ["Job"];

/** The crews tracked the visits that they completed in the last week. */
export const seed: Seed["seed"] = (db, { now }) => {
	const since = at(now, -7);
	for (const visit of db.all("Visit")) {
		if (!visit.isComplete || visit.startAt < since) continue;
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
					approved: false,
					createdAt: visit.startAt,
				},
				`${visit.id}/${userId}`,
			);
	}
	db.all("TimeSheetEntry");
};
