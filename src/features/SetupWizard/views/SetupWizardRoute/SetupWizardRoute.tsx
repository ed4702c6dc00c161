import { StackActions, useNavigation } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { LoadAndError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useRetriedQuery } from "@/graphql/recovery";
import { commonMessages } from "@/intl";
import { MAIN_TABS_ROUTE } from "@/navigation/routes";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { useSetupWizardContext, useSetupWizardDispatch } from "@/providers/SetupWizard";
import { EmptyState } from "@/tessaline";
import { isNetworkFailure } from "@/utils/network";
import {
	findRouteToResume,
	nextRouteAfterSignUp,
	nextRouteByAnswers,
	stepsByVariant,
	useCurrentVariant,
} from "../../hooks";
import { messages } from "./messages";

/** Opens the step after the last saved one, once the service has returned it. */
export function SetupWizardRoute() {
	const { savedAccount, fetchSetupWizard } = useSetupWizardContext();
	const { formatMessage } = useIntl();
	const [error, setError] = useState<Error>();
	const load = useRetriedQuery(async () => {
		try {
			await fetchSetupWizard();
		} catch (failure) {
			setError(failure as Error);
			throw failure;
		}
	});
	const tryAgain = () => {
		setError(undefined);
		return load();
	};
	// After a sign-up or sign-in it is loaded already.
	const isKnown = Boolean(savedAccount);
	useEffect(() => {
		if (!isKnown) void load();
	}, [isKnown, load]);
	useRefetchOnConnection(() => {
		if (!isKnown) void load();
	});
	useWayOn();
	return (
		<>
			<NavigationHeader withoutBackButton showBriskoAiIcon={false} />
			{isNetworkFailure(error) ? (
				<EmptyState
					icon="offline"
					description={formatMessage(messages.needsNetwork)}
					primaryAction={{ label: formatMessage(commonMessages.tryAgain), onPress: tryAgain }}
				/>
			) : (
				<LoadAndError loading={!error} error={error} onRetry={tryAgain} />
			)}
		</>
	);
}

function useWayOn(): void {
	const navigation = useNavigation();
	const dispatch = useSetupWizardDispatch();
	const { savedAccount, lastSubmittedRoute, markSetupWizardCompleted } = useSetupWizardContext();
	const variant = useCurrentVariant();
	const isFinished = savedAccount && (savedAccount.setupWizard?.completed ?? true);

	// A navigator stores its state in an effect that runs after its screens' effects. An action of the first commit
	// would still go to the signed-out stack, and be dropped.
	const [hasNavigator, setHasNavigator] = useState(false);
	useEffect(() => setHasNavigator(true), []);

	const hasGoneOn = useRef(false);
	useEffect(() => {
		if (!hasNavigator || !savedAccount || hasGoneOn.current) return;
		hasGoneOn.current = true;
		if (isFinished) {
			markSetupWizardCompleted();
			navigation.dispatch(StackActions.replace(MAIN_TABS_ROUTE));
			return;
		}
		// The experiments may change during the wizard; its steps must not.
		dispatch({ type: "UPDATE_LOCAL_SETUP_WIZARD_DATA", payload: { data: { variant } } });
		const isStart = variant === "default" && !lastSubmittedRoute;
		const step =
			(isStart
				? nextRouteAfterSignUp(savedAccount)
				: nextRouteByAnswers(lastSubmittedRoute, savedAccount)) ??
			findRouteToResume(stepsByVariant[variant], lastSubmittedRoute);
		navigation.dispatch(StackActions.replace(step));
	}, [
		hasNavigator,
		savedAccount,
		isFinished,
		variant,
		lastSubmittedRoute,
		markSetupWizardCompleted,
		dispatch,
		navigation,
	]);
}
