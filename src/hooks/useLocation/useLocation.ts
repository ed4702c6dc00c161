import { useCallback, useState } from "react";
import { useIntl } from "react-intl";
import { type Coordinates, location } from "@/platform/location";
import { useAccountContext } from "@/providers/Account";
import { recordError } from "@/utils/logging";
import { requestFineLocation } from "@/utils/permissions";

/** Reads the phone's current position at each call, and asks for the permission if it is missing. */
export function useLocation() {
	const { formatMessage } = useIntl();
	const { geoData } = useAccountContext().account;
	const [coordinates, setCoordinates] = useState<Coordinates>();

	const getCurrentLocation = useCallback(async (): Promise<Coordinates> => {
		const permission = await requestFineLocation(formatMessage);
		if (permission !== "granted") throw new Error("Location permission not granted.");
		try {
			return await location.position();
		} catch (error) {
			recordError(`Failed to update device location. Error: ${error}`);
			throw error;
		}
	}, [formatMessage]);

	const updateLocation = useCallback(
		async (onRead?: (coordinates: Coordinates) => void) => {
			try {
				const newCoordinates = await getCurrentLocation();
				setCoordinates(newCoordinates);
				onRead?.(newCoordinates);
			} catch {
				// The error has been logged, or the user refused.
			}
		},
		[getCurrentLocation],
	);

	return { lastLocation: coordinates ?? geoData, updateLocation, getCurrentLocation };
}
