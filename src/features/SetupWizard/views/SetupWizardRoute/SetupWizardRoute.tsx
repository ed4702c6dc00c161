import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useRetriedQuery } from "@/graphql/recovery";
import { commonMessages } from "@/intl";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { useSetupWizardContext } from "@/providers/SetupWizard";
import { EmptyState } from "@/tessaline";
import { isNetworkFailure } from "@/utils/network";
import { messages } from "./messages";
import { useOpenNextStep } from "./useOpenNextStep";

/** Opens the step after the last saved one, once the service has returned it. */
export function SetupWizardRoute() {
	const { savedAccount, fetchSetupWizard } = useSetupWizardContext();
	const { formatMessage } = useIntl();
	const [error, setError] = useState<Error>();
	const loadSavedAccount = useRetriedQuery(async () => {
		try {
			await fetchSetupWizard();
		} catch (fetchError) {
			setError(fetchError as Error);
			throw fetchError;
		}
	});
	const retryAfterError = () => {
		setError(undefined);
		return loadSavedAccount();
	};
	// After a sign-up or sign-in it is loaded already.
	const hasSavedAccount = Boolean(savedAccount);
	useEffect(() => {
		if (!hasSavedAccount) void loadSavedAccount();
	}, [hasSavedAccount, loadSavedAccount]);
	useRefetchOnConnection(() => {
		if (!hasSavedAccount) void loadSavedAccount();
	});
	useOpenNextStep();
	return (
		<>
			<NavigationHeader withoutBackButton showBriskoAiIcon={false} />
			{isNetworkFailure(error) ? (
				<EmptyState
					icon="offline"
					description={formatMessage(messages.needsNetwork)}
					primaryAction={{
						label: formatMessage(commonMessages.tryAgain),
						onPress: retryAfterError,
					}}
				/>
			) : (
				<LoadAndError loading={!error} error={error} onRetry={retryAfterError} />
			)}
		</>
	);
}
