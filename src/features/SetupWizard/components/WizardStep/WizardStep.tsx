import { useEffect } from "react";
import type { FieldValues } from "react-hook-form";
import { Form } from "@/components/Form";
import { NavigationHeader } from "@/components/NavigationHeader";
import { SentryProfiler } from "@/components/SentryProfiler";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import type { FormProps } from "@/tessaline";
import type { useSetupWizardSteps } from "../../hooks";
import type { SetupWizardMutation } from "../../hooks/documents.generated";
import type { SetupWizardInput } from "../../hooks/useSetupWizardMutation";
import { SetupWizardForm, type StepProgress } from "../SetupWizardForm";

const ignoreBackButton = () => undefined;

interface Props<Values extends FieldValues>
	extends Pick<
		FormProps<Values>,
		| "children"
		| "onBeforeSubmit"
		| "initialValues"
		| "formRef"
		| "saveButtonLabel"
		| "secondaryActions"
	> {
	/** Names the step in its render profile. */
	name: string;
	/** The screen calls this hook itself, since it may need more of its functions. */
	wizard: ReturnType<typeof useSetupWizardSteps>;
	/** Converts the answers for the service. */
	toInput: (values: Values) => SetupWizardInput;
	/** Called instead of opening the next step. */
	onSaved?: (result: SetupWizardMutation) => void;
	/** Replaces the step's own progress in the wizard; null hides the bar. */
	progress?: StepProgress | null;
	/** Leaves the step without an answer, if there is a screen below it. */
	onBack?: () => void;
}

/** One screen of questions. It only leads forwards, once its answers are saved. */
export function WizardStep<Values extends FieldValues>({
	name,
	wizard,
	toInput,
	onSaved,
	progress,
	onBack,
	saveButtonLabel,
	...formProps
}: Props<Values>) {
	const { trackViewedStep } = wizard;
	useEffect(() => trackViewedStep(), [trackViewedStep]);
	useHardwareBackButton(onBack ?? ignoreBackButton);
	const form = (
		<Form<Values, SetupWizardMutation>
			{...formProps}
			onSubmit={(values) => wizard.handleSubmit(toInput(values))}
			onSubmitSuccess={onSaved ?? wizard.handleFormSubmitSuccess}
			onSubmitError={wizard.handleFormSubmitError}
			bannerErrors={wizard.formSubmitErrors}
			saveButtonLabel={saveButtonLabel ?? wizard.saveButtonLabel}
		/>
	);
	return (
		<SentryProfiler name={`SetupWizard${name}View`}>
			<NavigationHeader withoutBackButton={!onBack} showBriskoAiIcon={false} />
			{progress === null ? form : <SetupWizardForm progress={progress}>{form}</SetupWizardForm>}
		</SentryProfiler>
	);
}
