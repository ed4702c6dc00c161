import { differenceInDays } from "date-fns";
import { useEffect } from "react";
import { useAccountContext } from "@/providers/Account";
import { type EventRecording, useRecordEvent } from "@/utils/analytics";

interface PageTracking {
	name: EventRecording["name"];
	/** Where the screen was opened from. */
	trackSource?: string;
	/** Replaces the attribute with `trackSource`. */
	customAttributes?: EventRecording["customAttributes"];
}

/** Counts whole days, so the 31st day still counts until it ends. */
const isNewAccount = (createdAt: string) => differenceInDays(new Date(), new Date(createdAt)) <= 30;

/** Records that a user with a new account has opened a screen. */
export function useNewAccountViewPageTracking({
	name,
	trackSource,
	customAttributes = { track_source: trackSource },
}: PageTracking): void {
	const { createdAt } = useAccountContext().account;
	const recordPageView = useRecordEvent({ name, customAttributes, sendToAmplitude: true });
	useEffect(() => {
		if (isNewAccount(createdAt)) recordPageView();
	}, [recordPageView, createdAt]);
}
