import { useApolloClient } from "@apollo/client/react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { useOnAppActiveState } from "@/hooks/useOnAppActiveState";
import { type Coordinates, location } from "@/platform/location";
import type { Region } from "@/platform/map";
import { withTimeout } from "@/utils/withTimeout";
import { isDefaultCompanyCoordinates, regionAround } from "./constants";
import { COMPANY_DETAILS_COORDINATES_QUERY } from "./documents";

const POSITION_TIMEOUT_MS = 1000;

interface Options {
	/** The position of the appointment that is shown. */
	coordinates: Pick<Coordinates, "latitude" | "longitude"> | undefined;
	/** It isn't known yet whether there are appointments. */
	isLoading: boolean;
}

/** Centres a day's map on the shown appointment, else on the company, else on the phone's position. */
export function useHandleMapViewZoom({ coordinates, isLoading }: Options) {
	const client = useApolloClient();
	const [locationPermissionGranted, setLocationPermissionGranted] = useState(false);
	const [centeredRegion, setCenteredRegion] = useState<Region>();
	const { latitude, longitude } = coordinates ?? {};
	const hasRegion = centeredRegion !== undefined;

	const checkPermission = useCallback(() => {
		location.hasPermission().then(setLocationPermissionGranted, () => undefined);
	}, []);
	// Other screens ask for it, such as a new client's address.
	useFocusEffect(checkPermission);
	useOnAppActiveState(checkPermission);

	useEffect(() => {
		if (latitude !== undefined && longitude !== undefined)
			setCenteredRegion(regionAround({ latitude, longitude }));
	}, [latitude, longitude]);

	useEffect(() => {
		// For an appointment without an address, the map stays where it is.
		if (isLoading || hasRegion || latitude !== undefined) return;
		let isCurrent = true;
		const findCenter = async () => {
			const { data } = await client
				.query({ query: COMPANY_DETAILS_COORDINATES_QUERY, fetchPolicy: "cache-first" })
				.catch(() => ({ data: undefined }));
			const { address, coordinates: company } = data?.account?.companyDetails ?? {};
			if (address && company && !isDefaultCompanyCoordinates(company)) return company;
			if (!locationPermissionGranted) return undefined;
			return withTimeout(location.position(), POSITION_TIMEOUT_MS);
		};
		findCenter().then(
			(center) => {
				if (isCurrent && center) setCenteredRegion(regionAround(center));
			},
			// Without a position, the map stays where it is.
			() => undefined,
		);
		return () => {
			isCurrent = false;
		};
	}, [client, isLoading, hasRegion, latitude, locationPermissionGranted]);

	return { locationPermissionGranted, centeredRegion };
}
