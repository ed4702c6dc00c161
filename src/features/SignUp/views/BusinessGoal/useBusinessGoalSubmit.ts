import {
	answers,
	QUESTIONS_AND_ANSWERS_KEYS,
	useSetupWizardMutation,
} from "@/features/SetupWizard";
import { MODULAR_ONBOARDING_LOADING_SCREEN_ROUTE, open } from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { useSetupWizardContext } from "@/providers/SetupWizard";
import { useTrackingEvents } from "../../hooks";

export interface BusinessGoalValues {
	businessGoal: string;
}

/** Saves the goal, which completes the wizard, and goes on with the returned account. */
export function useBusinessGoalSubmit() {
	const { handleSubmit } = useSetupWizardMutation();
	const { refetchAccount } = useAccountContext();
	const { markSetupWizardCompleted } = useSetupWizardContext();
	const { trackBusinessGoalSelection, trackCompletedSetupWizard } = useTrackingEvents();

	const onFormSubmit = ({ businessGoal }: BusinessGoalValues) => {
		const saving = handleSubmit({
			questionsAndAnswers: answers([QUESTIONS_AND_ANSWERS_KEYS.BUSINESS_GOALS, businessGoal]),
			completed: true,
		});
		trackBusinessGoalSelection({ name: businessGoal });
		trackCompletedSetupWizard({ topBusinessPriority: businessGoal });
		return saving;
	};
	const onFormSubmitSuccess = ({ data }: Awaited<ReturnType<typeof handleSubmit>>) => {
		// Otherwise the next start would open the wizard again.
		markSetupWizardCompleted();
		const account = data?.account;
		open(MODULAR_ONBOARDING_LOADING_SCREEN_ROUTE, account ? { account } : undefined);
		void refetchAccount();
	};
	return { onFormSubmit, onFormSubmitSuccess };
}
