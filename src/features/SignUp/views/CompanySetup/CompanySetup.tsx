import { StackActions, useNavigation } from "@react-navigation/native";
import { useEffect } from "react";
import { useIntl } from "react-intl";
import { Form } from "@/components/Form";
import {
	QUESTIONS_AND_ANSWERS_KEYS,
	toQuestionsAndAnswers,
	useSetupWizardMutation,
} from "@/features/SetupWizard";
import type { Industry } from "@/graphql/enums";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { BUSINESS_GOAL_ROUTE } from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { SignUpForm } from "../../components/SignUpForm";
import { useTrackingEvents } from "../../hooks";
import { CompanySetupFormContent } from "./CompanySetupFormContent";
import { messages } from "./messages";

interface CompanySetupValues {
	phoneNumber?: string;
	smsMarketingNotifications?: boolean;
	selectedIndustry: Industry;
	sizeOfCompany: string;
	businessRevenue: string;
	foundOutAboutBriskoThrough?: string;
}

const ignoreBackButton = () => undefined;

/** The second step of the older sign-up: what the company does, and how large it is. */
export function CompanySetup() {
	const { formatMessage } = useIntl();
	const navigation = useNavigation();
	const { refetchAccount } = useAccountContext();
	const { handleSubmit } = useSetupWizardMutation();
	const {
		trackViewedSecondScreen,
		trackIndustrySelection,
		trackCompanySizeSelection,
		trackClickedFinish,
		trackClickedIndustryField,
	} = useTrackingEvents();
	useHardwareBackButton(ignoreBackButton);
	useEffect(() => trackViewedSecondScreen(), [trackViewedSecondScreen]);

	function saveCompany({
		phoneNumber,
		smsMarketingNotifications,
		selectedIndustry: industry,
		sizeOfCompany: companySize,
		businessRevenue,
		foundOutAboutBriskoThrough,
	}: CompanySetupValues) {
		trackIndustrySelection({ industry, using_auth0: false });
		trackCompanySizeSelection({ companySize, using_auth0: false });
		return handleSubmit({
			phoneNumber,
			// The box may have been ticked for a number that was removed again.
			smsOptIn: Boolean(phoneNumber && smsMarketingNotifications),
			industry,
			companySize,
			heardAboutUs: foundOutAboutBriskoThrough,
			questionsAndAnswers: toQuestionsAndAnswers([
				QUESTIONS_AND_ANSWERS_KEYS.BUSINESS_REVENUE,
				businessRevenue,
			]),
			completed: false,
		});
	}

	return (
		<SignUpForm>
			<Form<CompanySetupValues>
				saveButtonLabel={formatMessage(messages.formSubmitButtonLabel)}
				onBeforeSubmit={() => {
					trackClickedFinish();
					return true;
				}}
				onSubmit={saveCompany}
				onSubmitSuccess={() => {
					navigation.dispatch(StackActions.replace(BUSINESS_GOAL_ROUTE));
					void refetchAccount();
				}}
				errorTitle={formatMessage(messages.serverValidationError)}
			>
				<CompanySetupFormContent onIndustryChange={() => trackClickedIndustryField()} />
			</Form>
		</SignUpForm>
	);
}
