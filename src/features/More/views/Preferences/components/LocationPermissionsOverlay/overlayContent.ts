import { Platform } from "react-native";
import type { Shape } from "@/components/Picture";
import {
	LocationPermissionsOverlayAndroidSVG,
	LocationPermissionsOverlaySVG,
	PhysicalActivityOverlaySVG,
} from "./drawings";
import { messages } from "./messages";

type Message = (typeof messages)[keyof typeof messages];

/** The permission that the overlay explains; `init` before it has opened for the first time. */
export enum OverlayPermission {
	init = "",
	location = "location",
	physicalActivity = "physicalActivity",
	ignoringBatteryOptimization = "ignoringBatteryOptimization",
}

export function getPermissionsOverlayContent(permission: OverlayPermission): {
	title: Message;
	message: Message;
	svgComponent?: Shape[];
} {
	if (permission === OverlayPermission.physicalActivity)
		return {
			title: messages.physicalActivityOverlayTitle,
			message: messages.physicalActivityOverlayDescription,
			svgComponent: PhysicalActivityOverlaySVG,
		};
	if (permission === OverlayPermission.ignoringBatteryOptimization)
		return { title: messages.batteryOverlayTitle, message: messages.batteryOverlayDescription };
	const isAndroid = permission === OverlayPermission.location && Platform.OS === "android";
	return {
		title: messages.locationOverlayTitle,
		message: isAndroid
			? messages.locationOverlayDescriptionAndroid
			: messages.locationOverlayDescription,
		svgComponent: isAndroid ? LocationPermissionsOverlayAndroidSVG : LocationPermissionsOverlaySVG,
	};
}
