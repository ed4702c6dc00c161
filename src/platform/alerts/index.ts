/*
 * Hands each alert to Android's queue or to the iPhone's check for repeated notices, reading the
 * platform at every call.
 */
import { Platform } from "react-native";
import { showAlertInQueue } from "./androidAlerts";
import { showAlertOnce } from "./iphoneAlerts";
import type { Alerts } from "./types";

export const alerts: Alerts = {
	alert(...newAlert) {
		if (Platform.OS === "android") showAlertInQueue(...newAlert);
		else showAlertOnce(...newAlert);
	},
};
