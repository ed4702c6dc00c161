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

const viewedFirstScreen: EventRecording = {
	name: VIEWED_PAGE,
	customAttributes: { source, interaction: "Viewed first screen in setup wizard" },
	sendToAmplitude: true,
};
const viewedSecondScreen: EventRecording = {
	name: VIEWED_PAGE,
	customAttributes: { source, interaction: "Viewed second screen in setup wizard" },
	sendToAmplitude: true,
};
const selectedBusinessGoal: EventRecording = {
	name: SELECTED_BUSINESS_GOAL,
	customAttributes: { source },
	sendToAmplitude: true,
};
const selectedIndustry: EventRecording = {
	name: SELECTED_INDUSTRY,
	customAttributes: { source },
	sendToAmplitude: true,
};
const selectedCompanySize: EventRecording = {
	name: SELECTED_COMPANY_SIZE,
	customAttributes: { source },
	sendToAmplitude: true,
};
const completedSetupWizard: EventRecording = {
	name: COMPLETED_SETUP_WIZARD,
	customAttributes: { source, interaction: "Completed Setup Wizard" },
	sendToAmplitude: false,
};
const failedCompanySetup: EventRecording = {
	name: INTERACTED_WITH_EXPERIMENT,
	customAttributes: { source, interaction: "Failed Company Setup Submission" },
	sendToAmplitude: true,
};
const clickedFinish: EventRecording = {
	name: CTA_CLICKED,
	customAttributes: { source, name: "Finish Company Setup" },
	sendToAmplitude: true,
};
const clickedIndustryField: EventRecording = {
	name: CTA_CLICKED,
	customAttributes: { source, name: "Industry Dropdown" },
	sendToAmplitude: true,
};
const signedUp: EventRecording = { name: SIGNUP, sendToAmplitude: true };

/** Analytics from the sign-up to the end of the setup wizard. */
export const useTrackingEvents = () => ({
	trackViewedFirstScreen: useRecordEvent(viewedFirstScreen),
	trackViewedSecondScreen: useRecordEvent(viewedSecondScreen),
	trackBusinessGoalSelection: useRecordEvent(selectedBusinessGoal),
	trackIndustrySelection: useRecordEvent(selectedIndustry),
	trackCompanySizeSelection: useRecordEvent(selectedCompanySize),
	trackCompletedSetupWizard: useRecordEvent(completedSetupWizard),
	trackFailedCompanySetupSubmission: useRecordEvent(failedCompanySetup),
	trackClickedFinish: useRecordEvent(clickedFinish),
	trackClickedIndustryField: useRecordEvent(clickedIndustryField),
	trackSignUp: useRecordEvent(signedUp),
});
