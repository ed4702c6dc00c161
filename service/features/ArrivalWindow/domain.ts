import { businessAccountOf } from "../../core/account";
import { idOf } from "../../core/records";
import type { Domain } from "../../core/types";
import { VISIT_REMINDER_ID, visitReminder } from "./visitReminder";

export const mutation: Domain["mutation"] = {
	updateNotification: ({ attributes }, { db }) => {
		const held = db.get(VISIT_REMINDER_ID);
		if (held) db.update(held, attributes);
		else db.create("ClientNotification", attributes, "VISIT_REMINDER");
		return { clientNotification: visitReminder(db) };
	},
	arrivalWindowsSettingsEdit: ({ attributes }, context) => {
		const account = businessAccountOf(context.db);
		const before = account.arrivalWindowSettings;
		const arrivalWindowSettings = {
			...before,
			centered: attributes.centered ?? before.centered,
			defaultDuration: attributes.durationInMinutes ?? before.defaultDuration,
			showOnboarding: false,
		};
		context.db.update(account, { arrivalWindowSettings });
		return { arrivalWindowSettings };
	},
	jobsBackfillArrivalWindows: (_, context) => {
		const { defaultDuration, centered } = businessAccountOf(context.db).arrivalWindowSettings;
		for (const job of context.db.all("Job")) {
			if (job.isArchived || job.arrivalWindow || !defaultDuration) continue;
			const id = idOf("ArrivalWindow", `backfilled ${job.jobNumber}`);
			const arrivalWindow = { id, duration: defaultDuration, centeredOnStartTime: centered };
			context.db.update(job, { arrivalWindow });
		}
		return {};
	},
};
