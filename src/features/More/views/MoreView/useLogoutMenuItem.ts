import { useIntl } from "react-intl";
import { useConfirmLeaving } from "@/modules/OfflineWrites";
import type { MenuItem } from "../../components";
import { messages } from "./messages";
import { useOnLogoutPress } from "./useOnLogoutPress";

/** The entry that signs the user out, after a confirmation. */
export function useLogoutMenuItem(): MenuItem {
	const { formatMessage } = useIntl();
	const onLogoutPress = useOnLogoutPress();
	const confirmLeaving = useConfirmLeaving();
	return {
		label: formatMessage(messages.logout),
		icon: "logout",
		isDestructive: true,
		visible: true,
		logout: true,
		onPress: () =>
			confirmLeaving({
				title: formatMessage(messages.logoutAlertTitle),
				description: formatMessage(messages.logoutAlertDescription),
				confirm: formatMessage(messages.logoutAlertLogout),
				leave: onLogoutPress,
			}),
	};
}
