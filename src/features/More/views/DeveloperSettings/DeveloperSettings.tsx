import { memo } from "react";
import { useIntl } from "react-intl";
import { FlatList, type ListRenderItem, View } from "react-native";
import { QUICK_CREATE_SAFE_AREA, useBottomTabsTotalHeight } from "@/components/BottomTabs";
import type { WatchedFence } from "@/modules/LocationTimers/fences";
import { buildThemedStyles, Divider, Text } from "@/tessaline";
import type { LocationTimerSettings } from "@/utils/geolocation";
import { getGeofenceRowDisplayData } from "./geofenceRows";
import { LocationTimersSettings } from "./LocationTimersSettings";
import { messages } from "./messages";
import { PhoneState } from "./PhoneState";
import { useGeofenceData } from "./useGeofenceData";
import { useLocationPolling } from "./useLocationPolling";
import { useManualLocation } from "./useManualLocation";

const getGeofenceKey = ({ identifier }: WatchedFence) => identifier;

/** The state of the location timers on this phone. */
export function DeveloperSettings({ settings }: { settings: LocationTimerSettings }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const tabsHeight = useBottomTabsTotalHeight();
	const { coords, refresh } = useManualLocation();
	const { geofences, serviceCoords, providerState, refreshServiceLocation } = useGeofenceData();
	useLocationPolling(refresh, refreshServiceLocation);
	const provider = providerState ?? formatMessage(messages.geofenceProviderUnavailable);
	const phonePosition = { manualCoords: coords, serviceCoords, provider };
	const renderItem: ListRenderItem<WatchedFence> = ({ item }) => (
		<GeofenceRow {...getGeofenceRowDisplayData(item, phonePosition, formatMessage)} />
	);
	return (
		<FlatList
			data={geofences ?? []}
			keyExtractor={getGeofenceKey}
			renderItem={renderItem}
			initialNumToRender={6}
			ItemSeparatorComponent={Divider}
			style={styles.screen}
			contentContainerStyle={{ paddingBottom: tabsHeight + QUICK_CREATE_SAFE_AREA }}
			ListHeaderComponent={
				<View style={styles.header}>
					<LocationTimersSettings settings={settings} />
					<PhoneState
						coords={coords}
						isWatching={geofences !== undefined}
						geofenceCount={geofences?.length ?? 0}
					/>
				</View>
			}
		/>
	);
}

type GeofenceRowProps = ReturnType<typeof getGeofenceRowDisplayData>;

/** Rerenders only when one of its texts changes. */
const GeofenceRow = memo(function GeofenceRow({
	basicDetails,
	manualDistance,
	serviceDetails,
}: GeofenceRowProps) {
	const styles = useStyles();
	return (
		<View style={styles.row}>
			<Text>{basicDetails}</Text>
			<Text level="textSupporting" variation="subdued">
				{manualDistance}
			</Text>
			<Text level="textSupporting" variation="subdued">
				{serviceDetails}
			</Text>
		</View>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface"] },
	header: { padding: tokens["space-base"], gap: tokens["space-large"] },
	row: { padding: tokens["space-base"], gap: tokens["space-smaller"] },
}));
