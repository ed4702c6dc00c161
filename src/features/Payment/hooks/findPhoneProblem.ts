import type { IntlShape } from "react-intl";
import { device } from "@/platform/device";
import { location } from "@/platform/location";
import { nfc } from "@/platform/nfc";
import { requestFineLocation } from "@/utils/permissions";

/**
 * What keeps this phone from taking a card, after it has asked for the location. The flag: the person has just
 * answered what the overlay said of it.
 */
export async function findPhoneProblem(
	formatMessage: IntlShape["formatMessage"],
	isLocationAnswered = false,
): Promise<"location" | "nfc" | undefined> {
	const mayLocate =
		(isLocationAnswered && (await location.hasPermission())) ||
		(await requestFineLocation(formatMessage)) === "granted";
	if (!mayLocate) return "location";
	const canRead = device.system() !== "android" || (await nfc.isEnabled().catch(() => false));
	return canRead ? undefined : "nfc";
}
