import type { RefObject } from "react";
import { Platform } from "react-native";
import type { ReaderEvent } from "@/platform/cardReader";
import { recordError, recordLog } from "@/utils/logging";

export const shouldRecordImplicitTapToPayConsent = (hasAccepted = false, isTapToPay = false) =>
	Platform.OS === "ios" && isTapToPay && !hasAccepted;

/** Tells the service that the business has accepted the terms; after a failure the next event tries again. */
export async function recordTapToPayConsent(
	record: () => Promise<unknown>,
	event: ReaderEvent["detail"],
	isRecorded: RefObject<boolean>,
): Promise<void> {
	if (isRecorded.current) return;
	isRecorded.current = true;
	try {
		await record();
		recordLog("Tap to Pay terms consent recorded", { event });
	} catch {
		isRecorded.current = false;
		recordError("Tap to Pay terms consent could not be recorded", {});
	}
}
