import {
	COMPLETED_SETUP_WIZARD,
	CTA_CLICKED,
	type EventRecording,
	INTERACTED_WITH_EXPERIMENT,
	SELECTED_BUSINESS_GOAL,
	SELECTED_COMPANY_SIZE,
	SELECTED_INDUSTRY,
	SIGNUP,
	useRecordEvent,
	VIEWED_PAGE,
} from "@/utils/analytics";

const source = "Sign Up";

const event = (
	name: string,
	customAttributes: EventRecording["customAttributes"] = {},
	sendToAmplitude = true,
): EventRecording => ({ name, customAttributes, sendToAmplitude });

const firstScreen = event(VIEWED_PAGE, {
	source,
	interaction: "Viewed first screen in setup wizard",
});
const secondScreen = event(VIEWED_PAGE, {
	source,
	interaction: "Viewed second screen in setup wizard",
});
const businessGoal = event(SELECTED_BUSINESS_GOAL, { source });
const industry = event(SELECTED_INDUSTRY, { source });
const companySize = event(SELECTED_COMPANY_SIZE, { source });
const completed = event(
	COMPLETED_SETUP_WIZARD,
	{ source, interaction: "Completed Setup Wizard" },
	false,
);
const failedCompanySetup = event(INTERACTED_WITH_EXPERIMENT, {
	source,
	interaction: "Failed Company Setup Submission",
});
const finish = event(CTA_CLICKED, { source, name: "Finish Company Setup" });
const industryField = event(CTA_CLICKED, { source, name: "Industry Dropdown" });
const signUp = event(SIGNUP);

/** Analytics from the sign-up to the end of the setup wizard. */
export const useTrackingEvents = () => ({
	trackViewedFirstScreen: useRecordEvent(firstScreen),
	trackViewedSecondScreen: useRecordEvent(secondScreen),
	trackBusinessGoalSelection: useRecordEvent(businessGoal),
	trackIndustrySelection: useRecordEvent(industry),
	trackCompanySizeSelection: useRecordEvent(companySize),
	trackCompletedSetupWizard: useRecordEvent(completed),
	trackFailedCompanySetupSubmission: useRecordEvent(failedCompanySetup),
	trackClickedFinish: useRecordEvent(finish),
	trackClickedIndustryField: useRecordEvent(industryField),
	trackSignUp: useRecordEvent(signUp),
});
