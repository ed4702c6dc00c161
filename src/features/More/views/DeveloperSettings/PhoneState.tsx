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

export const getLocationDetailsDisplay = (
	coords: Coordinates | null,
	formatMessage: IntlFormatters["formatMessage"],
): string =>
	coords
		? formatMessage(messages.locationDetails, {
				latitude: coords.latitude,
				longitude: coords.longitude,
				accuracy: coords.accuracy ?? 0,
			})
		: "Retrieving location...";

interface PhoneStateProps {
	coords: Coordinates | null;
	isWatching: boolean;
	fenceCount: number;
}

/** Everything that may keep the timers from working. */
export function PhoneState({ coords, isWatching, fenceCount }: PhoneStateProps) {
	const { formatMessage } = useIntl();
	const mode = useLocationTimersMode();
	const isIgnoring = useBatteryOptimizationStatus();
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
	const fences = [
		formatMessage(messages.geofenceEnabled, { enabled: String(isWatching) }),
		formatMessage(messages.geofenceCount, { count: fenceCount }),
	];
	return (
		<>
			<Fact title="headerMode" text={mode ?? " "} />
			<Fact title="headerPower" text={powerText ?? " \n \n "} />
			<Fact title="headerLocation" text={getLocationDetailsDisplay(coords, formatMessage)} />
			<Fact
				title="batteryOptimization"
				text={formatMessage(messages.batteryOptimizationDetails, {
					ignoringBatteryOptimizations: String(isIgnoring),
				})}
			/>
			<Fact title="headerGeofence" text={fences.join("\n")} />
		</>
	);
}

function Fact({ title, text }: { title: keyof typeof messages; text: string }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<View style={styles.fact}>
			<Heading level="subHeading">{formatMessage(messages[title] as { id: string })}</Heading>
			<Text>{text}</Text>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({ fact: { gap: tokens["space-smaller"] } }));
