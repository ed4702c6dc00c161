import { Platform } from "react-native";
import { checkLocationTimerPermissions } from "@/utils/permissions";
import { OverlayPermission } from "../LocationPermissionsOverlay";

/** The first permission that the timers still lack, in the order in which they are requested. */
export async function missingPermission(): Promise<OverlayPermission | undefined> {
	const perms = await checkLocationTimerPermissions();
	const isAndroid = Platform.OS === "android";
	if (isAndroid && !perms.physicalActivity) return OverlayPermission.physicalActivity;
	if (!perms.location) return OverlayPermission.location;
	if (isAndroid && !perms.ignoringBatteryOptimization)
		return OverlayPermission.ignoringBatteryOptimization;
	return undefined;
}
