import { StackActions, useNavigation, useRoute } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { useIntl } from "react-intl";
import { getBannerErrors } from "@/components/Form";
import { prepareFirstHome } from "@/features/Home/forScreens";
import {
	MODULAR_ONBOARDING_LOADING_SCREEN_ROUTE,
	POS_HOW_IT_WORKS_ROUTE,
} from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { useSetupWizardContext } from "@/providers/SetupWizard";
import { useUserContext } from "@/providers/User";
import type { FormBannerErrors, FormSubmitError } from "@/tessaline";
import { recordEvent } from "@/utils/analytics";
import { messages } from "../messages";
import { findSavedAnswer, QUESTIONS_AND_ANSWERS_KEYS } from "../utils/questions";
import { trackingEvents } from "../utils/trackingEvents";
import type { SetupWizardMutation } from "./documents.generated";
import { nextRouteByAnswers } from "./nextRoutes";
import { openDemoSale } from "./openDemoSale";
import { type SetupWizardInput, useSetupWizardMutation } from "./useSetupWizardMutation";
import { useStepPosition } from "./useStepPosition";

/** What every step of the wizard needs: its position, its save, its errors, and the next step. */
export function useSetupWizardSteps() {
	const { formatMessage } = useIntl();
	const { name: currentRoute } = useRoute();
	const navigation = useNavigation();
	const { setupWizardSteps, currentIndex, nextRoute } = useStepPosition();
	const { refetchAccount } = useAccountContext();
	const { refetchUser, user } = useUserContext();
	const { markSetupWizardCompleted } = useSetupWizardContext();
	const { handleSubmit: save } = useSetupWizardMutation();
	const [formSubmitErrors, setFormSubmitErrors] = useState<FormBannerErrors>();
	const trackViewedStep = useCallback(
		() => recordEvent(trackingEvents.viewedSetupWizard(currentRoute)),
		[currentRoute],
	);
	const trackAppStateChange = useCallback(
		(state: string) => recordEvent(trackingEvents.backgroundedAppOnFirstSession(state)),
		[],
	);

	/** The next screen replaces the current one, since the user can't go back in the wizard. */
	const replaceScreen = (route: string, params?: object) =>
		navigation.dispatch(StackActions.replace(route, params));

	const clearErrors = () => setFormSubmitErrors(undefined);

	const handleSubmit = (input: SetupWizardInput) => {
		clearErrors();
		return save(input);
	};

	const handleFormSubmitError = (error: FormSubmitError) =>
		setFormSubmitErrors(getBannerErrors(error, formatMessage(messages.serverValidationError)));

	const handleFormSubmitSuccess = ({ data }: SetupWizardMutation) => {
		void refetchAccount();
		void refetchUser();
		const routeToOpen = nextRouteByAnswers(currentRoute, data?.account) ?? nextRoute;
		if (routeToOpen) replaceScreen(routeToOpen);
	};

	const handleCompletedSetupWizard = ({ data }: SetupWizardMutation) => {
		const account = data?.account;
		recordEvent(
			trackingEvents.completedSetupWizard(
				account?.industry ?? undefined,
				account?.setupWizard?.heardAboutUs ?? undefined,
				findSavedAnswer(account, QUESTIONS_AND_ANSWERS_KEYS.BUSINESS_REVENUE),
			),
		);
		if (user.id) prepareFirstHome(user.id);
		markSetupWizardCompleted();
		if (currentRoute === POS_HOW_IT_WORKS_ROUTE) openDemoSale();
		else replaceScreen(MODULAR_ONBOARDING_LOADING_SCREEN_ROUTE, { account });
		void refetchAccount();
	};

	return {
		setupWizardSteps,
		currentIndex,
		nextRoute,
		saveButtonLabel: formatMessage(messages.nextButtonLabel),
		formSubmitErrors,
		clearErrors,
		handleSubmit,
		handleFormSubmitError,
		handleFormSubmitSuccess,
		handleCompletedSetupWizard,
		trackViewedStep,
		trackAppStateChange,
	};
}
