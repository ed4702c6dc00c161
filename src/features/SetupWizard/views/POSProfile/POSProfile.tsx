/*
 * Asks for a contact name, an optional business name and an industry in a single wizard step. The
 * first two start from the user and account contexts. One form ref is shared by the step, the
 * industry field and the industry validation, which runs before the submit. On saving, `toInput`
 * tidies the business name and adds this step's route.
 */
import { type RefObject, useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { PersonNameInput, useRiskTracking } from "@/components/AccountInputs";
import { POS_SETUP_PROFILE_ROUTE } from "@/navigation/routes";
import { useAccountContext } from "@/providers/Account";
import { useUserContext } from "@/providers/User";
import { buildThemedStyles, type FormHandle, InputText } from "@/tessaline";
import { isCompanyName } from "@/utils/nameRules";
import {
	IndustryField,
	type IndustryValue,
	useIndustryValidation,
} from "../../components/IndustryField";
import { StepHeading } from "../../components/StepHeading";
import { WizardStep } from "../../components/WizardStep";
import { useAppStateChange, useSetupWizardSteps } from "../../hooks";
import { QUESTIONS_AND_ANSWERS_KEYS, toQuestionsAndAnswers } from "../../utils/questions";
import { messages } from "./messages";

interface POSProfileValues extends IndustryValue {
	accountOwnerName: string;
	/**
	 * Optional in the form as well as in the saved input, unlike the owner's name.
	 */
	companyName?: string;
}

/** The only questions for an owner who just wants to take payments. */
export function POSProfile() {
	const { formatMessage } = useIntl();
	const wizard = useSetupWizardSteps();
	// Both contexts call their value `name`, so each is renamed here to the form field that it
	// fills.
	const { name: accountOwnerName } = useUserContext().user;
	const { name: companyName } = useAccountContext().account;
	// Created here, above the step, because the validation hook and the form content need the same
	// handle as the step's form.
	const formRef = useRef<FormHandle<POSProfileValues>>(null);
	const validateIndustry = useIndustryValidation(formRef);
	const { appState } = useAppStateChange();
	const { trackAppStateChange } = wizard;
	// Runs on mount and on each change of `appState`. It depends on the function alone, so a new
	// `wizard` object with the same function doesn't report the state again.
	useEffect(() => trackAppStateChange(appState), [trackAppStateChange, appState]);
	// A business name of " Acme " is sent as "Acme", and one of spaces alone as undefined.
	return (
		<WizardStep<POSProfileValues>
			name="POSProfile"
			wizard={wizard}
			progress={null}
			formRef={formRef}
			initialValues={{ accountOwnerName, companyName }}
			saveButtonLabel={formatMessage(messages.continueButtonLabel)}
			onBeforeSubmit={validateIndustry}
			toInput={({ accountOwnerName, companyName, selectedIndustry }) => ({
				accountOwnerName,
				industry: selectedIndustry,
				// The service doesn't accept an empty name as an absent one.
				companyName: companyName?.trim() || undefined,
				questionsAndAnswers: toQuestionsAndAnswers([
					QUESTIONS_AND_ANSWERS_KEYS.LAST_SUBMITTED_ROUTE_MOBILE,
					POS_SETUP_PROFILE_ROUTE,
				]),
			})}
		>
			<POSProfileFormContent formRef={formRef} />
		</WizardStep>
	);
}

interface FormContentProps {
	/**
	 * Null until the form is mounted, so it can't be read while rendering for the first time.
	 */
	formRef: RefObject<FormHandle<POSProfileValues> | null>;
}

function POSProfileFormContent({ formRef }: FormContentProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	// These handlers are spread last onto the business name input, so they would replace props of
	// the same name set before them.
	const { focusHandlers, textHandlers } = useRiskTracking("companyName");
	// Returns true for a valid name and otherwise the message to show. Spaces alone count as no
	// name, in line with `toInput`, which then sends undefined.
	const validateCompanyName = (companyName?: string): true | string => {
		// The name is optional.
		if (!companyName?.trim()) return true;
		// `isCompanyName` giving false makes `||` fall through to the translated message.
		return isCompanyName(companyName) || formatMessage(messages.businessNameInvalid);
	};
	return (
		<>
			<StepHeading heading={formatMessage(messages.headingText)} texts={[]} />
			<View style={styles.fields}>
				<PersonNameInput
					name="accountOwnerName"
					placeholder={formatMessage(messages.namePlaceholder)}
					testID="POSSignUpName"
				/>
				<InputText
					name="companyName"
					placeholder={formatMessage(messages.businessNamePlaceholder)}
					textContentType="name"
					autoCapitalize="sentences"
					testID="POSSignUpCompanyName"
					validations={{ validate: validateCompanyName }}
					{...focusHandlers}
					{...textHandlers}
				/>
				<IndustryField
					formRef={formRef}
					placeholder={formatMessage(messages.industryPlaceholder)}
				/>
			</View>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	fields: { paddingHorizontal: tokens["space-base"] },
}));
