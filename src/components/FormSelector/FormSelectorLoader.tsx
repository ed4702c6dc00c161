import { LoadAndError } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { useFormSelectorQuery } from "@/hooks/useFormSelectorQuery";
import { FormSubmitErrorType } from "@/tessaline";
import { changeList, idsOf } from "@/utils/changeList";
import { FormSelector, type NamedForm } from "./FormSelector";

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
	/** Of a stored assessment, which its opener saves. */
	record?: string;
	selectedForms: readonly NamedForm[];
	/** Also gets those that were chosen before. */
	onSelect: (forms: NamedForm[], before: NamedForm[]) => unknown;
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
	async function save(chosen: string[], before: string[]) {
		if (props.workObjectId === undefined) {
			const known = [...props.selectedForms, ...(forms ?? none)];
			const named = (ids: string[]) =>
				ids.flatMap((id) => known.find((one) => one.id === id) ?? []);
			return props.onSelect(named(chosen), named(before));
		}
		const now = await refetch();
		if (!now.forms || !now.formsOfJob)
			throw { errorType: FormSubmitErrorType.NetworkError, networkErrors: "No forms came" };
		const known = idsOf([...now.formsOfJob, ...now.forms]);
		const wanted = changeList(idsOf(now.formsOfJob), before, chosen);
		return props.onSubmit(wanted.filter((id) => known.includes(id)));
	}

	return (
		<>
			<LoadAndError loading={loading && !selectedForms} error={error} onRetry={refetch} />
			{selectedForms && forms ? (
				<FormSelector
					record={workObjectId}
					{...texts}
					forms={forms}
					selectedForms={selectedForms}
					onSubmit={save}
				/>
			) : null}
		</>
	);
}
