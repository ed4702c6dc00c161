/*
 * Renders a wizard step with one free-text field and finishes the setup once it is saved. The form
 * content supplies the input, and `toInput` turns its value into the data to save, together with
 * this step's route.
 */
import { useIntl } from "react-intl";
import { View } from "react-native";
import { HEARD_ABOUT_US_ROUTE } from "@/navigation/routes";
import { buildThemedStyles, InputText } from "@/tessaline";
import { StepHeading } from "../../components/StepHeading";
import { WizardStep } from "../../components/WizardStep";
import { useSetupWizardSteps } from "../../hooks";
import { QUESTIONS_AND_ANSWERS_KEYS, toQuestionsAndAnswers } from "../../utils/questions";
import { messages } from "./messages";

interface HeardAboutUsValues {
	/**
	 * The key must equal the `name` of the input below. With no initial value and no validation it
	 * can be undefined, which is saved as "".
	 */
	heardAboutBrisko?: string;
}

/** The last step: how the owner heard of Brisko, which is optional. */
export function HeardAboutUs() {
	const wizard = useSetupWizardSteps();
	// `completed: true` goes out in the same input as the answer, so a blank field completes the
	// setup too.
	return (
		<WizardStep<HeardAboutUsValues>
			name="HeardAboutUs"
			wizard={wizard}
			onSaved={wizard.handleCompletedSetupWizard}
			toInput={({ heardAboutBrisko }) => ({
				completed: true,
				heardAboutUs: heardAboutBrisko ?? "",
				questionsAndAnswers: toQuestionsAndAnswers([
					QUESTIONS_AND_ANSWERS_KEYS.LAST_SUBMITTED_ROUTE_MOBILE,
					HEARD_ABOUT_US_ROUTE,
				]),
			})}
		>
			<HeardAboutUsFormContent />
		</WizardStep>
	);
}

/**
 * The input gets a name but no value or handler, so it has to be rendered inside the step's form.
 */
function HeardAboutUsFormContent() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<>
			<StepHeading
				heading={formatMessage(messages.headingText)}
				texts={[formatMessage(messages.subheadingText1), formatMessage(messages.subheadingText2)]}
			/>
			<View style={styles.field}>
				<InputText
					name="heardAboutBrisko"
					placeholder={formatMessage(messages.heardAboutBriskoPlaceholder)}
				/>
			</View>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	field: { paddingHorizontal: tokens["space-base"] },
}));
