import { useContext } from "react";
import { useFormContext } from "react-hook-form";
import { ButtonGroup } from "../ButtonGroup";
import { useTessalineContext } from "../context";
import { useTessalineI18n } from "../i18n";
import { FormSubmissionContext } from "./FormSubmissionContext";
import type { FormSecondaryAction, SubmitForm } from "./types";
import { FormNotSavedError } from "./useSubmit";

export interface FormSaveButtonProps {
	primaryAction: SubmitForm;
	loading: boolean;
	label?: string;
	secondaryActions?: FormSecondaryAction[];
	setSecondaryActionLoading?: (loading: boolean) => void;
	onOpenBottomSheet?: () => void;
	onCloseBottomSheet?: () => void;
}

/** The save button. The form's other actions are in its "more" menu. */
export function FormSaveButton({
	primaryAction,
	loading,
	label,
	secondaryActions = [],
	setSecondaryActionLoading,
	onOpenBottomSheet,
	onCloseBottomSheet,
}: FormSaveButtonProps) {
	const { t } = useTessalineI18n();
	const { onLogError } = useTessalineContext();
	const form = useFormContext();
	const submission = useContext(FormSubmissionContext);

	const runSecondaryAction = async ({ handleAction }: FormSecondaryAction) => {
		const { onBeforeSubmit, onSubmit, onSubmitSuccess, onSubmitError, errorTitle } = handleAction;
		// The question may need an answer of the service first.
		setSecondaryActionLoading?.(true);
		try {
			if (onBeforeSubmit) {
				const canContinue = await onBeforeSubmit();
				if (!canContinue) return;
			}
			submission?.clearFailure();
			await onSubmit(submission?.submitOrReject ?? primaryAction);
		} catch (error) {
			// The form has already shown the error of its own save.
			const isShownByForm = error instanceof FormNotSavedError;
			if (onSubmitError) onSubmitError(error);
			else if (!isShownByForm) submission?.reportFailure(error, undefined, errorTitle);
			return;
		} finally {
			setSecondaryActionLoading?.(false);
		}
		if (handleAction.resetFormOnSubmit) form?.reset();
		if (!onSubmitSuccess) return;
		submission?.allowLeaving();
		onSubmitSuccess();
	};

	return (
		<ButtonGroup
			allowTapWhenOffline
			onOpenBottomSheet={onOpenBottomSheet}
			onCloseBottomSheet={onCloseBottomSheet}
		>
			<ButtonGroup.PrimaryAction
				label={label ?? t("save")}
				onPress={primaryAction}
				loading={loading}
			/>
			{secondaryActions.map((action) => (
				<ButtonGroup.SecondaryAction
					key={action.label}
					label={action.label}
					icon={action.icon}
					destructive={action.destructive}
					onPress={() => {
						runSecondaryAction(action).catch(onLogError);
					}}
				/>
			))}
		</ButtonGroup>
	);
}
