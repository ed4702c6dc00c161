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
import { stepsByVariant, useSetupWizardVariant } from "./useSetupWizardVariant";

/** The open screen's position in this account's wizard. */
export function useStepPosition() {
	const { name } = useRoute();
	const setupWizardSteps = stepsByVariant[useSetupWizardVariant()];
	/** -1 for a screen that isn't a step. */
	const currentIndex = setupWizardSteps.findIndex(({ route }) => route === name);
	const nextRoute = currentIndex < 0 ? undefined : setupWizardSteps[currentIndex + 1]?.route;
	return { setupWizardSteps, currentIndex, nextRoute };
}

/** What every step of the wizard needs: its position, its save, its errors, and the next step. */
export function useSetupWizardSteps() {
	const { formatMessage } = useIntl();
	const { name } = useRoute();
	const navigation = useNavigation();
	const { setupWizardSteps, currentIndex, nextRoute } = useStepPosition();
	const { refetchAccount } = useAccountContext();
	const { refetchUser, user } = useUserContext();
	const { markSetupWizardCompleted } = useSetupWizardContext();
	const { handleSubmit: save } = useSetupWizardMutation();
	const [formSubmitErrors, setFormSubmitErrors] = useState<FormBannerErrors>();

	/** Replaces the screen: the wizard has no way back. */
	const goOn = (route: string, params?: object) =>
		navigation.dispatch(StackActions.replace(route, params));

	return {
		setupWizardSteps,
		currentIndex,
		nextRoute,
		saveButtonLabel: formatMessage(messages.nextButtonLabel),
		formSubmitErrors,
		clearErrors: () => setFormSubmitErrors(undefined),
		handleSubmit: (input: SetupWizardInput) => {
			setFormSubmitErrors(undefined);
			return save(input);
		},
		handleFormSubmitError: (error: FormSubmitError) =>
			setFormSubmitErrors(getBannerErrors(error, formatMessage(messages.serverValidationError))),
		handleFormSubmitSuccess: ({ data }: SetupWizardMutation) => {
			void refetchAccount();
			void refetchUser();
			const next = nextRouteByAnswers(name, data?.account) ?? nextRoute;
			if (next) goOn(next);
		},
		handleCompletedSetupWizard: ({ data }: SetupWizardMutation) => {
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
			if (name === POS_HOW_IT_WORKS_ROUTE) openDemoSale();
			else goOn(MODULAR_ONBOARDING_LOADING_SCREEN_ROUTE, { account });
			void refetchAccount();
		},
		trackViewedStep: useCallback(() => recordEvent(trackingEvents.viewedSetupWizard(name)), [name]),
		trackAppStateChange: useCallback(
			(state: string) => recordEvent(trackingEvents.backgroundedAppOnFirstSession(state)),
			[],
		),
	};
}
