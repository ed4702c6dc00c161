import { useTessalineContext } from "../context";
import { useTessalineI18n } from "../i18n";

/** `handlePress` gives a press handler back as it is, or one that only explains while offline. */
export function usePreventTapWhenOffline() {
	const { isOnline, showAlert } = useTessalineContext();
	const { t } = useTessalineI18n();
	const explain = () => showAlert(t("networkUnavailableTitle"), t("networkUnavailableDescription"));
	return {
		handlePress: (onPress?: () => void): (() => void) | undefined => (isOnline ? onPress : explain),
	};
}
