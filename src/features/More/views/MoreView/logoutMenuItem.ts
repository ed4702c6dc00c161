import type { IntlFormatters } from "react-intl";
import { alerts } from "@/platform/alerts";
import type { MenuItem } from "../../components";
import { messages } from "./messages";

/** The entry that asks before it signs out. */
export const logoutMenuItem = (
	formatMessage: IntlFormatters["formatMessage"],
	onLogout: () => unknown,
): MenuItem => ({
	label: formatMessage(messages.logout),
	icon: "logout",
	isDestructive: true,
	visible: true,
	logout: true,
	onPress: () =>
		alerts.alert(
			formatMessage(messages.logoutAlertTitle),
			formatMessage(messages.logoutAlertDescription),
			[
				{ text: formatMessage(messages.logoutAlertCancel), style: "cancel" },
				{ text: formatMessage(messages.logoutAlertLogout), onPress: () => void onLogout() },
			],
		),
});
