import { differenceInDays } from "date-fns";
import { useEffect } from "react";
import { useAccountContext } from "@/providers/Account";
import { type EventRecording, useRecordEvent } from "@/utils/analytics";

interface PageTracking {
	name: EventRecording["name"];
	/** Where the screen was opened from. */
	trackSource?: string;
	/** In place of that. */
	customAttributes?: EventRecording["customAttributes"];
}

/** Whole days, so the 31st still counts until it is over. */
const isNew = (createdAt: string) => differenceInDays(new Date(), new Date(createdAt)) <= 30;

/** Records that somebody with a young account has come to a screen. */
export function useNewAccountViewPageTracking({
	name,
	trackSource,
	customAttributes = { track_source: trackSource },
}: PageTracking): void {
	const { createdAt } = useAccountContext().account;
	const record = useRecordEvent({ name, customAttributes, sendToAmplitude: true });
	useEffect(() => {
		if (isNew(createdAt)) record();
	}, [record, createdAt]);
}
