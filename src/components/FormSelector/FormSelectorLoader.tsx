import { LoadAndError } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { useFormSelectorQuery } from "@/hooks/useFormSelectorQuery";
import { FormSubmitErrorType } from "@/tessaline";
import { applyChoice, type FormChoice, FormSelector, type NamedForm } from "./FormSelector";

interface Texts {
	title: string;
	saveButtonLabel: string;
	removalWarningMessage: string;
	serverValidationErrorMessage?: string;
}

interface StoredWork extends Texts {
	/** A job that the service has. */
	workObjectId: string;
	/** Saves what it is to have from now on; rejects as a form's save does. */
	onSubmit: (formIds: string[]) => Promise<unknown>;
}

interface UnsavedWork extends Texts {
	workObjectId?: undefined;
	selectedForms: readonly NamedForm[];
	onSelect: (forms: NamedForm[]) => unknown;
}

const none: NamedForm[] = [];

/** The screen on which the forms of a job or an assessment are chosen. */
export function FormSelectorLoader(props: StoredWork | UnsavedWork) {
	const { title, ...texts } = props;
	useModalTitle(title);
	const { workObjectId } = props;
	const query = useFormSelectorQuery({ workObjectId });
	const { forms, loading, error, refetch } = query;
	const selectedForms = props.workObjectId === undefined ? props.selectedForms : query.formsOfJob;

	/** They go out whole: by an older list those that the job got since then would go. */
	async function save(choice: FormChoice) {
		if (!Object.keys(choice).length) return;
		if (props.workObjectId === undefined)
			return props.onSelect(applyChoice(choice, props.selectedForms, forms ?? none));
		const now = await refetch();
		if (!now.forms || !now.formsOfJob)
			throw { errorType: FormSubmitErrorType.NetworkError, networkErrors: "No forms came" };
		const chosen = applyChoice(choice, now.formsOfJob, now.forms);
		return props.onSubmit(chosen.map(({ id }) => id));
	}

	return (
		<>
			<LoadAndError loading={loading && !selectedForms} error={error} onRetry={refetch} />
			{selectedForms && forms ? (
				<FormSelector
					{...texts}
					forms={forms}
					selectedForms={selectedForms}
					onSubmit={async (choice) => save(choice)}
				/>
			) : null}
		</>
	);
}
