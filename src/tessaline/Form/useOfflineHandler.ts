import { useTessalineContext } from "../context";
import { useTessalineI18n } from "../i18n";

/** Creates the question whether to retry, for failures while offline. */
export function useOfflineHandler() {
	const { showAlert } = useTessalineContext();
	const { t } = useTessalineI18n();
	return (onRetry: () => void, onDismiss?: () => void) => () =>
		showAlert(t("networkUnavailableTitle"), t("networkUnavailableDescription"), [
			{ text: t("dismiss"), style: "cancel", onPress: onDismiss },
			{ text: t("tryAgain"), style: "default", onPress: onRetry },
		]);
}
