import { useTessalineContext } from "../context";
import { useTessalineI18n } from "../i18n";

/** `handlePress` returns a press handler unchanged, or offline one that only explains why the action is unavailable. */
export function usePreventTapWhenOffline() {
	const { isOnline, showAlert } = useTessalineContext();
	const { t } = useTessalineI18n();
	const explainOffline = () =>
		showAlert(t("networkUnavailableTitle"), t("networkUnavailableDescription"));
	return {
		handlePress: (onPress?: () => void): (() => void) | undefined =>
			isOnline ? onPress : explainOffline,
	};
}
