import type { ApolloCache } from "@apollo/client";
import { type Attributes, OFFLINE_OBJECT_CREATED, recordEvent } from "@/utils/analytics";
import { recordLog } from "@/utils/logging";
import {
	logOfflineNoteSave,
	updateCacheAfterClockIn,
	updateCacheAfterClockOut,
	updateCacheAfterNoteCreation,
	updateCacheAfterVisitTimerStart,
	updateCacheAfterVisitTimerStop,
} from "../cache";
import { OFFLINE_TIME_TRACKING_ENTRY_CREATED_LOG_MESSAGE } from "../documents/timeSheets";
import { isTimer, type OfflineContext } from "./objectTypes";

interface ReplayResult {
	// biome-ignore lint/suspicious/noExplicitAny: the stored document decides what it holds
	data?: any;
}

/** Updates the cache with the result of a write whose screen is gone, as that screen would have done. */
export function updateCacheAfterReplay(
	cache: ApolloCache,
	result: ReplayResult,
	context: OfflineContext,
): void {
	const { data } = result;
	switch (context.objectType) {
		case "Note":
			return updateCacheAfterNoteCreation({ cache, result, context });
		case "ClockIn":
			return updateCacheAfterClockIn({ cache, ...context, mutationData: result });
		case "ClockOut": {
			const stoppedTimer = data?.timeSheetClockOut?.timeSheetEntry;
			return stoppedTimer && updateCacheAfterClockOut({ cache, ...context, stoppedTimer });
		}
		case "StartVisit":
			return updateCacheAfterVisitTimerStart({ cache, ...context, mutationData: result });
		case "StopVisit":
			return updateCacheAfterVisitTimerStop({ cache, ...context, mutationData: result });
		case "VisitComplete":
		case "VisitUncomplete":
			return;
	}
	context satisfies never;
}

const recordOfflineWrite = (attributes: Attributes) =>
	recordEvent({
		name: OFFLINE_OBJECT_CREATED,
		customAttributes: { was_persisted: true, ...attributes },
		sendToAmplitude: true,
	});

/** Reports a write to analytics that was sent again after a restart of the app or a sign-in. */
export function reportReplay({ data }: ReplayResult, context: OfflineContext): void {
	const { objectType, tempObjectCreatedAt } = context;
	if (objectType === "Note") {
		const serverCreatedAt = data?.data?.note?.createdAt;
		if (serverCreatedAt)
			logOfflineNoteSave({
				tempCreatedAt: tempObjectCreatedAt,
				serverCreatedAt,
				recordOfflineNoteSave: recordOfflineWrite,
			});
		return;
	}
	if (isTimer(context)) recordLog(OFFLINE_TIME_TRACKING_ENTRY_CREATED_LOG_MESSAGE);
	recordOfflineWrite({ objectType, tempCreatedAt: tempObjectCreatedAt });
}
