import equal from "fast-deep-equal";
import { useCallback, useEffect, useRef, useState } from "react";
import { watchedFences } from "@/modules/LocationTimers/registerFences";
import { type Coordinates, location } from "@/platform/location";
import { permissions } from "@/platform/permissions";
import { logGeolocationError, logGeolocationInfo } from "@/utils/geolocation";
import { providerLabel } from "./geofenceRows";

/** The geofences that the phone watches, and the location that it last found. Both have to be refreshed to see changes. */
export function useGeofenceData() {
	const [geofences, setGeofences] = useState(watchedFences);
	const [serviceCoords, setServiceCoords] = useState<Coordinates | null>(null);
	const [providerState, setProviderState] = useState<string>();
	/** The provider that was logged last, since only changes are logged. */
	const loggedLabelRef = useRef<string>(undefined);

	const refreshServiceLocation = useCallback(async () => {
		// An equal list stays the same object, so that the rows aren't rerendered.
		setGeofences((previous) => {
			const current = watchedFences();
			return equal(previous, current) ? previous : current;
		});
		try {
			const provider = await location.provider();
			const label = providerLabel(provider);
			const status = await permissions.check("location");
			if (loggedLabelRef.current !== label)
				logGeolocationInfo(
					`Provider change: enabled=${provider.enabled}, gps=${provider.gps}, network=${provider.network}, status=${status}, label=${label}`,
				);
			loggedLabelRef.current = label;
			setProviderState(label);
			const hasPermission = await location.hasPermission();
			setServiceCoords(hasPermission ? await location.position() : null);
		} catch (error) {
			logGeolocationError(
				`Reading the phone's position failed: ${error instanceof Error ? error.message : JSON.stringify(error)}`,
			);
		}
	}, []);
	useEffect(() => {
		void refreshServiceLocation();
	}, [refreshServiceLocation]);

	return { geofences, serviceCoords, providerState, refreshServiceLocation };
}
