import type { Navigator } from "../Navigator";
import { isRecordVisible, waitUntilVisible } from "../openScreen";
import { AI_CAPABLE_RECORD_ROUTES } from "./catalogue";
import { navigateToRecord } from "./navigateToRecord";

/** The route for each record type of the service. */
const routesByRecordType: Record<string, string | undefined> = {
	Client: AI_CAPABLE_RECORD_ROUTES.CLIENT,
	Invoice: AI_CAPABLE_RECORD_ROUTES.INVOICE,
	Job: AI_CAPABLE_RECORD_ROUTES.JOB,
	Quote: AI_CAPABLE_RECORD_ROUTES.QUOTE,
	Request: AI_CAPABLE_RECORD_ROUTES.REQUEST,
	Task: AI_CAPABLE_RECORD_ROUTES.TASK,
	Visit: AI_CAPABLE_RECORD_ROUTES.VISIT,
};
export const hasScreen = (type: string): boolean => type in routesByRecordType;

/**
 * Opens a record by its type, such as "Job", and returns whether it is shown. It isn't while an unsaved form
 * asks whether to leave it.
 */
export async function showRecord(
	navigator: Navigator,
	type: string,
	recordId: string,
): Promise<boolean> {
	const recordType = routesByRecordType[type];
	if (!recordType || !navigateToRecord({ navigator, recordType, recordId })) return false;
	return waitUntilVisible(() => isRecordVisible(recordId));
}
