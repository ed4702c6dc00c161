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

interface Answer {
	// biome-ignore lint/suspicious/noExplicitAny: the stored document decides what it holds
	data?: any;
}

/** Updates the cache with the answer to a write whose screen is gone, as that screen would have done. */
export function showAnswer(cache: ApolloCache, answer: Answer, context: OfflineContext): void {
	const { data } = answer;
	switch (context.objectType) {
		case "Note":
			return updateCacheAfterNoteCreation({ cache, result: answer, context });
		case "ClockIn":
			return updateCacheAfterClockIn({ cache, ...context, mutationData: answer });
		case "ClockOut": {
			const stoppedTimer = data?.timeSheetClockOut?.timeSheetEntry;
			return stoppedTimer && updateCacheAfterClockOut({ cache, ...context, stoppedTimer });
		}
		case "StartVisit":
			return updateCacheAfterVisitTimerStart({ cache, ...context, mutationData: answer });
		case "StopVisit":
			return updateCacheAfterVisitTimerStop({ cache, ...context, mutationData: answer });
		case "VisitComplete":
		case "VisitUncomplete":
			return;
	}
	context satisfies never;
}

const recordOfflineObject = (attributes: Attributes) =>
	recordEvent({
		name: OFFLINE_OBJECT_CREATED,
		customAttributes: { was_persisted: true, ...attributes },
		sendToAmplitude: true,
	});

/** Reports a write to analytics that was sent again after a restart of the app or a sign-in. */
export function reportAnswer({ data }: Answer, context: OfflineContext): void {
	const { objectType, tempObjectCreatedAt } = context;
	if (objectType === "Note") {
		const serverCreatedAt = data?.data?.note?.createdAt;
		if (serverCreatedAt)
			logOfflineNoteSave({
				tempCreatedAt: tempObjectCreatedAt,
				serverCreatedAt,
				recordOfflineNoteSave: recordOfflineObject,
			});
		return;
	}
	if (isTimer(context)) recordLog(OFFLINE_TIME_TRACKING_ENTRY_CREATED_LOG_MESSAGE);
	recordOfflineObject({ objectType, tempCreatedAt: tempObjectCreatedAt });
}
