import { StackActions, useNavigation } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { MAIN_TABS_ROUTE } from "@/navigation/routes";
import { useSetupWizardContext, useSetupWizardDispatch } from "@/providers/SetupWizard";
import {
	findRouteToResume,
	nextRouteAfterSignUp,
	nextRouteByAnswers,
	stepsByVariant,
	useCurrentVariant,
} from "../../hooks";

/** Opens the step after the last saved one, or the tabs if the wizard is completed. Once, when the account is loaded. */
export function useOpenNextStep(): void {
	const navigation = useNavigation();
	const dispatch = useSetupWizardDispatch();
	const { savedAccount, lastSubmittedRoute, markSetupWizardCompleted } = useSetupWizardContext();
	const variant = useCurrentVariant();

	// A navigator stores its state in an effect that runs after its screens' effects. An action of the first commit
	// would still go to the signed-out stack, and be dropped.
	const [isNavigatorReady, setIsNavigatorReady] = useState(false);
	useEffect(() => setIsNavigatorReady(true), []);

	const hasOpenedNextStep = useRef(false);
	useEffect(() => {
		if (!isNavigatorReady || !savedAccount || hasOpenedNextStep.current) return;
		hasOpenedNextStep.current = true;

		// An account without a setup wizard has nothing to answer.
		const isCompleted = savedAccount.setupWizard?.completed ?? true;
		if (isCompleted) {
			markSetupWizardCompleted();
			navigation.dispatch(StackActions.replace(MAIN_TABS_ROUTE));
			return;
		}

		// The experiments may change during the wizard; its steps must not.
		dispatch({ type: "UPDATE_LOCAL_SETUP_WIZARD_DATA", payload: { data: { variant } } });

		const isFirstStep = variant === "default" && !lastSubmittedRoute;
		const routeOutsideOrder = isFirstStep
			? nextRouteAfterSignUp(savedAccount)
			: nextRouteByAnswers(lastSubmittedRoute, savedAccount);
		const nextRoute =
			routeOutsideOrder ?? findRouteToResume(stepsByVariant[variant], lastSubmittedRoute);
		navigation.dispatch(StackActions.replace(nextRoute));
	}, [
		isNavigatorReady,
		savedAccount,
		variant,
		lastSubmittedRoute,
		markSetupWizardCompleted,
		dispatch,
		navigation,
	]);
}
