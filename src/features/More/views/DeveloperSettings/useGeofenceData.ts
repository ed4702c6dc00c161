import equal from "fast-deep-equal";
import { useCallback, useEffect, useState } from "react";
import { watchedFences } from "@/modules/LocationTimers/registerFences";
import { type Coordinates, location } from "@/platform/location";
import { permissions } from "@/platform/permissions";
import { logGeolocationError, logGeolocationInfo } from "@/utils/geolocation";
import { providerLabel } from "./geofenceRows";

/** The geofences that the phone watches, and the location that it last found. Neither reports changes. */
export function useGeofenceData() {
	const [geofences, setGeofences] = useState(watchedFences);
	const [serviceCoords, setServiceCoords] = useState<Coordinates | null>(null);
	const [providerState, setProviderState] = useState<string>();

	const refreshServiceLocation = useCallback(async () => {
		setGeofences((known) => {
			const next = watchedFences();
			return equal(known, next) ? known : next;
		});
		try {
			const provider = await location.provider();
			const label = providerLabel(provider);
			const status = await permissions.check("location");
			setProviderState((known) => {
				if (known !== label)
					logGeolocationInfo(
						`Provider change: enabled=${provider.enabled}, gps=${provider.gps}, network=${provider.network}, status=${status}, label=${label}`,
					);
				return label;
			});
			setServiceCoords((await location.hasPermission()) ? await location.position() : null);
		} catch (error) {
			logGeolocationError(
				`Reading the phone's position failed: ${error instanceof Error ? error.message : JSON.stringify(error)}`,
			);
		}
	}, []);
	useEffect(() => void refreshServiceLocation(), [refreshServiceLocation]);

	return { geofences, serviceCoords, providerState, refreshServiceLocation };
}
