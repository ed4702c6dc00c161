import { useEffect, useState } from "react";
import { type IntlFormatters, useIntl } from "react-intl";
import { View } from "react-native";
import { useLocationTimersMode } from "@/hooks/useLocationTimersMode";
import type { Coordinates } from "@/platform/location";
import { type PowerState, power } from "@/platform/power";
import { buildThemedStyles, Heading, Text } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { messages } from "./messages";
import { useBatteryOptimizationStatus } from "./useBatteryOptimizationStatus";

export function getLocationDetailsDisplay(
	coords: Coordinates | null,
	formatMessage: IntlFormatters["formatMessage"],
): string {
	if (!coords) return "Retrieving location...";
	return formatMessage(messages.locationDetails, {
		latitude: coords.latitude,
		longitude: coords.longitude,
		accuracy: coords.accuracy ?? 0,
	});
}

/** These reserve the space of a text that is still being read, so that nothing moves then. */
const EMPTY_LINE = " ";
const THREE_EMPTY_LINES = " \n \n ";

interface PhoneStateProps {
	coords: Coordinates | null;
	/** Whether the phone watches geofences. */
	isWatching: boolean;
	geofenceCount: number;
}

/** Everything that may keep the timers from working. */
export function PhoneState({ coords, isWatching, geofenceCount }: PhoneStateProps) {
	const { formatMessage } = useIntl();
	const mode = useLocationTimersMode();
	const isExemptFromOptimization = useBatteryOptimizationStatus();
	const [powerState, setPowerState] = useState<PowerState>();
	useEffect(() => {
		power.read().then(setPowerState, recordError);
	}, []);
	const powerText =
		powerState &&
		formatMessage(messages.headerPowerState, {
			batteryLevel: powerState.batteryLevel,
			batteryState: powerState.batteryState,
			lowPowerMode: String(powerState.lowPowerMode),
		});
	const geofenceLines = [
		formatMessage(messages.geofenceEnabled, { enabled: String(isWatching) }),
		formatMessage(messages.geofenceCount, { count: geofenceCount }),
	];
	return (
		<>
			<Detail title={formatMessage(messages.headerMode)} text={mode ?? EMPTY_LINE} />
			<Detail title={formatMessage(messages.headerPower)} text={powerText ?? THREE_EMPTY_LINES} />
			<Detail
				title={formatMessage(messages.headerLocation)}
				text={getLocationDetailsDisplay(coords, formatMessage)}
			/>
			<Detail
				title={formatMessage(messages.batteryOptimization)}
				text={formatMessage(messages.batteryOptimizationDetails, {
					ignoringBatteryOptimizations: String(isExemptFromOptimization),
				})}
			/>
			<Detail title={formatMessage(messages.headerGeofence)} text={geofenceLines.join("\n")} />
		</>
	);
}

function Detail({ title, text }: { title: string; text: string }) {
	const styles = useStyles();
	return (
		<View style={styles.detail}>
			<Heading level="subHeading">{title}</Heading>
			<Text>{text}</Text>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({ detail: { gap: tokens["space-smaller"] } }));
