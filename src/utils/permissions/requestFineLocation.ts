import type { IntlFormatters } from "react-intl";
import { location } from "@/platform/location";
import { messages } from "./messages";

/** "granted" when the phone's exact position may be read. */
export const requestFineLocation = (
	formatMessage: IntlFormatters["formatMessage"],
): Promise<string> =>
	location.requestPermission({
		title: formatMessage(messages.geoLocationPermissionTitle),
		message: formatMessage(messages.geoLocationPermissionMessage),
		buttonPositive: formatMessage(messages.geoLocationPermissionPositive),
		buttonNegative: formatMessage(messages.geoLocationPermissionNegative),
	});
