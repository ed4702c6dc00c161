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

const stay = () => undefined;

interface Props<Values extends FieldValues>
	extends Pick<
		FormProps<Values>,
		| "children"
		| "onBeforeSubmit"
		| "initialValues"
		| "formRef"
		| "mode"
		| "saveButtonLabel"
		| "secondaryActions"
	> {
	/** Names the step in its render profile. */
	name: string;
	steps: ReturnType<typeof useSetupWizardSteps>;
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
	steps,
	toInput,
	onSaved = steps.handleFormSubmitSuccess,
	progress,
	onBack,
	saveButtonLabel = steps.saveButtonLabel,
	...props
}: Props<Values>) {
	const { trackViewedStep } = steps;
	useEffect(() => trackViewedStep(), [trackViewedStep]);
	useHardwareBackButton(onBack ?? stay);
	const form = (
		<Form<Values, SetupWizardMutation>
			{...props}
			onSubmit={(values) => steps.handleSubmit(toInput(values))}
			onSubmitSuccess={onSaved}
			onSubmitError={steps.handleFormSubmitError}
			bannerErrors={steps.formSubmitErrors}
			saveButtonLabel={saveButtonLabel}
		/>
	);
	return (
		<SentryProfiler name={`SetupWizard${name}View`}>
			<NavigationHeader withoutBackButton={!onBack} showBriskoAiIcon={false} />
			{progress === null ? form : <SetupWizardForm progress={progress}>{form}</SetupWizardForm>}
		</SentryProfiler>
	);
}
