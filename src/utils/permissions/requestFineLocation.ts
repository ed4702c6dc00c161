import type { IntlFormatters } from "react-intl";
import { location } from "@/platform/location";
import { messages } from "./messages";

/** "granted" if the app may read the phone's exact position. */
export const requestFineLocation = (
	formatMessage: IntlFormatters["formatMessage"],
): Promise<string> =>
	location.requestPermission({
		title: formatMessage(messages.geoLocationPermissionTitle),
		message: formatMessage(messages.geoLocationPermissionMessage),
		buttonPositive: formatMessage(messages.geoLocationPermissionPositive),
	});
