import type { IntlShape } from "react-intl";
import { device } from "@/platform/device";
import { location } from "@/platform/location";
import { nfc } from "@/platform/nfc";
import { requestFineLocation } from "@/utils/permissions";

/**
 * What prevents this phone from taking a card. Asks for the location permission, unless it is granted and the user has
 * just come from the overlay about it (`isLocationAnswered`).
 */
export async function findPhoneProblem(
	formatMessage: IntlShape["formatMessage"],
	isLocationAnswered = false,
): Promise<"location" | "nfc" | undefined> {
	const hasLocation = await hasOrRequestLocation(formatMessage, isLocationAnswered);
	if (!hasLocation) return "location";
	if (device.system() !== "android") return undefined;
	const isNfcEnabled = await nfc.isEnabled().catch(() => false);
	return isNfcEnabled ? undefined : "nfc";
}

async function hasOrRequestLocation(
	formatMessage: IntlShape["formatMessage"],
	isLocationAnswered: boolean,
): Promise<boolean> {
	if (isLocationAnswered) {
		const hasPreciseLocation = await location.hasPermission();
		if (hasPreciseLocation) return true;
	}
	// The approximate location is enough for the card processor, so the user isn't asked for the precise one.
	const hasRoughLocation = await location.hasRoughPermission();
	if (hasRoughLocation) return true;
	const permission = await requestFineLocation(formatMessage);
	if (permission === "granted") return true;
	// The user may have granted only the approximate location.
	return location.hasRoughPermission();
}
