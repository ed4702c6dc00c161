import { Fragment, useEffect } from "react";
import type { FieldValues } from "react-hook-form";
import { Form } from "@/components/Form";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import type { FormProps } from "@/tessaline";
import type { useSetupWizardSteps } from "../../hooks";
import type { SetupWizardMutation } from "../../hooks/documents.generated";
import type { SetupWizardInput } from "../../hooks/useSetupWizardMutation";
import { SetupWizardForm } from "../SetupWizardForm";

const stay = () => undefined;

interface Props<Values extends FieldValues>
	extends Pick<
		FormProps<Values>,
		"children" | "onBeforeSubmit" | "initialValues" | "formRef" | "mode"
	> {
	steps: ReturnType<typeof useSetupWizardSteps>;
	/** What the service gets of the answers. */
	toInput: (values: Values) => SetupWizardInput;
	/** In place of the next step. */
	onSaved?: (result: SetupWizardMutation) => void;
	/** Asked once the wizard is over, so that no bar tells how far it is. */
	isAfterwards?: boolean;
}

/** One screen of questions. It is left forwards only, once its answers are saved. */
export function WizardStep<Values extends FieldValues>({
	steps,
	toInput,
	onSaved = steps.handleFormSubmitSuccess,
	isAfterwards = false,
	...form
}: Props<Values>) {
	const { trackViewedStep } = steps;
	useEffect(() => trackViewedStep(), [trackViewedStep]);
	useHardwareBackButton(stay);
	const Frame = isAfterwards ? Fragment : SetupWizardForm;
	return (
		<>
			<NavigationHeader withoutBackButton showBriskoAiIcon={false} />
			<Frame>
				<Form<Values, SetupWizardMutation>
					{...form}
					onSubmit={(values) => steps.handleSubmit(toInput(values))}
					onSubmitSuccess={onSaved}
					onSubmitError={steps.handleFormSubmitError}
					bannerErrors={steps.formSubmitErrors}
					saveButtonLabel={steps.saveButtonLabel}
				/>
			</Frame>
		</>
	);
}
