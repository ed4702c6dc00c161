import { useTessalineContext } from "../context";
import { useTessalineI18n } from "../i18n";

/** For what needs the network: without one, a press says so and does nothing else. */
export function usePreventTapWhenOffline() {
	const { isOnline, showAlert } = useTessalineContext();
	const { t } = useTessalineI18n();
	const sayOffline = () =>
		showAlert(t("networkUnavailableTitle"), t("networkUnavailableDescription"));
	return {
		handlePress: (onPress?: () => void): (() => void) | undefined =>
			isOnline ? onPress : sayOffline,
	};
}
