import type { RefObject } from "react";
import type { ReaderEvent } from "@/platform/cardReader";
import { device } from "@/platform/device";
import { recordError, recordLog } from "@/utils/logging";

export const shouldRecordImplicitTapToPayConsent = (hasAccepted = false, isTapToPay = false) =>
	device.system() === "ios" && isTapToPay && !hasAccepted;

/** Tells the service that the business has accepted the terms. After a failure, the next event tries again. */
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
