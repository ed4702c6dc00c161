import { useCallback, useState } from "react";
import { useTessalineContext } from "../context";
import { useTessalineI18n } from "../i18n";
import { type FormBannerErrors, FormSubmitErrorType } from "./types";

/** Counts a form's failures, and keeps the last one if the screen doesn't show it itself. */
export function useFailure(errorTitle: string | undefined) {
	const { onLogError } = useTessalineContext();
	const { t } = useTessalineI18n();
	const [failureToShow, setFailureToShow] = useState<FormBannerErrors>();
	const [failureCount, setFailureCount] = useState(0);

	const reportFailure = (
		error: unknown,
		onError: ((error: unknown) => void) | undefined,
		title = errorTitle ?? t("errors.couldNotSave"),
	) => {
		setFailureCount((count) => count + 1);
		if (onError) return onError(error);
		const { errorType, userErrors, networkErrors } = (error ?? {}) as {
			errorType?: FormSubmitErrorType;
			userErrors?: Record<string, string>;
			networkErrors?: string;
		};
		if (errorType === FormSubmitErrorType.UserError && userErrors) {
			return setFailureToShow({ bannerError: { title, messages: Object.values(userErrors) } });
		}
		onLogError(error);
		setFailureToShow({ networkError: networkErrors || true });
	};
	const clearFailure = useCallback(() => setFailureToShow(undefined), []);
	return { failureCount, failureToShow, reportFailure, clearFailure };
}
