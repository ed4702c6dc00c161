import { StackActions, useNavigation } from "@react-navigation/native";
import { prepareFirstHome } from "@/features/Home/forScreens";
import {
	QUESTIONS_AND_ANSWERS_KEYS,
	toQuestionsAndAnswers,
	useSetupWizardMutation,
} from "@/features/SetupWizard";
import { MODULAR_ONBOARDING_LOADING_SCREEN_ROUTE } from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { useSetupWizardContext } from "@/providers/SetupWizard";
import { useUserContext } from "@/providers/User";
import { useTrackingEvents } from "../../hooks";

export interface BusinessGoalValues {
	businessGoal: string;
}

/** Saves the goal, which completes the wizard, and goes on with the returned account. */
export function useBusinessGoalSubmit() {
	const navigation = useNavigation();
	const { user } = useUserContext();
	const { handleSubmit } = useSetupWizardMutation();
	const { refetchAccount } = useAccountContext();
	const { markSetupWizardCompleted } = useSetupWizardContext();
	const { trackBusinessGoalSelection, trackCompletedSetupWizard } = useTrackingEvents();

	const onFormSubmit = ({ businessGoal }: BusinessGoalValues) => {
		const savePromise = handleSubmit({
			questionsAndAnswers: toQuestionsAndAnswers([
				QUESTIONS_AND_ANSWERS_KEYS.BUSINESS_GOALS,
				businessGoal,
			]),
			completed: true,
		});
		trackBusinessGoalSelection({ name: businessGoal });
		trackCompletedSetupWizard({ topBusinessPriority: businessGoal });
		return savePromise;
	};
	const onFormSubmitSuccess = ({ data }: Awaited<ReturnType<typeof handleSubmit>>) => {
		if (user.id) prepareFirstHome(user.id);
		// Otherwise the next start would open the wizard again.
		markSetupWizardCompleted();
		const account = data?.account;
		navigation.dispatch(StackActions.replace(MODULAR_ONBOARDING_LOADING_SCREEN_ROUTE, { account }));
		void refetchAccount();
	};
	return { onFormSubmit, onFormSubmitSuccess };
}
