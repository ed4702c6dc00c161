import type { RefObject } from "react";
import type { ReaderEvent } from "@/platform/cardReader";
import { device } from "@/platform/device";
import { recordError, recordLog } from "@/utils/logging";

export const shouldRecordImplicitTapToPayConsent = (hasAccepted = false, isTapToPay = false) =>
	device.system() === "ios" && isTapToPay && !hasAccepted;

/** Tells the service that the business has accepted the terms. After a failure, the next event tries again. */
export async function recordTapToPayConsent(
	sendConsent: () => Promise<unknown>,
	event: ReaderEvent["detail"],
	isRecordedRef: RefObject<boolean>,
): Promise<void> {
	if (isRecordedRef.current) return;
	isRecordedRef.current = true;
	try {
		await sendConsent();
		recordLog("Tap to Pay terms consent recorded", { event });
	} catch {
		isRecordedRef.current = false;
		recordError("Tap to Pay terms consent could not be recorded", {});
	}
}
