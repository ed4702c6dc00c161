import type { ComponentProps } from "react";
import { useFormState } from "react-hook-form";
import { JobFormEditSubmitButton } from "../../components/JobFormEditSubmitButton";

type SubmitAreaProps = ComponentProps<typeof JobFormEditSubmitButton> & {
	hasUnsentAnswers: boolean;
	/** Unsaved changes can't be sent now, which the user is told. */
	willBeQueued: boolean;
};

/** A component of its own inside the form, since unsaved changes count as unsent too. */
export function SubmitArea({ hasUnsentAnswers, willBeQueued, ...buttonProps }: SubmitAreaProps) {
	const { isDirty } = useFormState();
	return (
		<JobFormEditSubmitButton
			{...buttonProps}
			showOfflineDescription={hasUnsentAnswers || (willBeQueued && isDirty)}
			hasUnsavedChanges={isDirty}
		/>
	);
}
