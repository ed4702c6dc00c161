import { businessAccountOf } from "../../core/account";
import { idOf } from "../../core/records";
import type { Domain } from "../../core/types";
import { VISIT_REMINDER_ID, visitReminder } from "./visitReminder";

export const mutation: Domain["mutation"] = {
	updateNotification: ({ attributes }, { db }) => {
		const storedNotification = db.get(VISIT_REMINDER_ID);
		if (storedNotification) db.update(storedNotification, attributes);
		else db.create("ClientNotification", attributes, "VISIT_REMINDER");
		return { clientNotification: visitReminder(db) };
	},
	arrivalWindowsSettingsEdit: ({ attributes }, { db }) => {
		const account = businessAccountOf(db);
		const settingsBefore = account.arrivalWindowSettings;
		const arrivalWindowSettings = {
			...settingsBefore,
			centered: attributes.centered ?? settingsBefore.centered,
			defaultDuration: attributes.durationInMinutes ?? settingsBefore.defaultDuration,
			showOnboarding: false,
		};
		db.update(account, { arrivalWindowSettings });
		return { arrivalWindowSettings };
	},
	/** Gives the default arrival window to all open jobs that have none. */
	jobsBackfillArrivalWindows: (_, { db }) => {
		const { defaultDuration, centered } = businessAccountOf(db).arrivalWindowSettings;
		if (!defaultDuration) return {};
		for (const job of db.all("Job")) {
			if (job.isArchived || job.arrivalWindow) continue;
			const id = idOf("ArrivalWindow", `backfilled ${job.jobNumber}`);
			const arrivalWindow = { id, duration: defaultDuration, centeredOnStartTime: centered };
			db.update(job, { arrivalWindow });
		}
		return {};
	},
};
