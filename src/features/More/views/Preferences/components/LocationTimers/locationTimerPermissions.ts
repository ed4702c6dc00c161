import { Platform } from "react-native";
import { checkLocationTimerPermissions } from "@/utils/permissions";
import { OverlayPermission } from "../LocationPermissionsOverlay";

/** The first permission that the timers still lack, in the order in which they are requested. */
export async function getMissingPermission(): Promise<OverlayPermission | undefined> {
	const permissions = await checkLocationTimerPermissions();
	const isAndroid = Platform.OS === "android";
	if (isAndroid && !permissions.physicalActivity) return OverlayPermission.physicalActivity;
	if (!permissions.location) return OverlayPermission.location;
	if (isAndroid && !permissions.ignoringBatteryOptimization)
		return OverlayPermission.ignoringBatteryOptimization;
	return undefined;
}
