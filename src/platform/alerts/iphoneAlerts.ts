import { Alert } from "react-native";
import type { Alerts } from "./types";

/** The alerts without buttons that are open, as JSON of title and message. */
const openNotices = new Set<string>();

/** iPhones stack alerts, so that a repeated notice would need as many "OK"s. */
export function showAlertOnce(...newAlert: Parameters<Alerts["alert"]>): void {
	const [title, message, buttons, options] = newAlert;
	if (buttons) {
		Alert.alert(...newAlert);
		return;
	}
	const notice = JSON.stringify([title, message]);
	if (openNotices.has(notice)) return;
	openNotices.add(notice);
	const okButton = { text: "OK", onPress: () => void openNotices.delete(notice) };
	Alert.alert(title, message, [okButton], options);
}
