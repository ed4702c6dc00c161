import { LoadAndError } from "@/components/LoadAndError";
import { useModalTitle } from "@/components/NavigationHeader";
import { useFormSelectorQuery } from "@/hooks/useFormSelectorQuery";
import { FormSubmitErrorType } from "@/tessaline";
import { idsOf, mergeListChanges } from "@/utils/mergeListChanges";
import { FormSelector, type NamedForm } from "./FormSelector";

interface Texts {
	title: string;
	saveButtonLabel: string;
	removalWarningMessage: string;
	serverValidationErrorMessage?: string;
}

interface StoredWork extends Texts {
	/** The id of a saved job. */
	workObjectId: string;
	/** Saves the whole new list. Rejects with a `FormSubmitError`. */
	onSubmit: (formIds: string[]) => Promise<unknown>;
}

interface UnsavedWork extends Texts {
	workObjectId?: undefined;
	/** The id of a saved assessment, which the previous screen saves. */
	record?: string;
	selectedForms: readonly NamedForm[];
	/** Called with the selected forms, and those selected before. */
	onSelect: (forms: NamedForm[], previousForms: NamedForm[]) => unknown;
}

const noForms: NamedForm[] = [];

/** The screen on which the forms of a job or an assessment are selected. */
export function FormSelectorLoader(props: StoredWork | UnsavedWork) {
	const { title, ...texts } = props;
	useModalTitle(title);
	const { workObjectId } = props;
	const query = useFormSelectorQuery({ workObjectId });
	const { forms, loading, error, refetch } = query;
	const selectedForms = props.workObjectId === undefined ? props.selectedForms : query.formsOfJob;

	async function save(selectedIds: string[], initialIds: string[]) {
		if (props.workObjectId === undefined) {
			const knownForms = [...props.selectedForms, ...(forms ?? noForms)];
			const findForms = (ids: string[]) =>
				ids.flatMap((id) => knownForms.find((form) => form.id === id) ?? []);
			return props.onSelect(findForms(selectedIds), findForms(initialIds));
		}
		// The whole list is sent, so forms that were added to the job meanwhile must be kept.
		const newest = await refetch();
		if (!newest.forms || !newest.formsOfJob) {
			throw { errorType: FormSubmitErrorType.NetworkError, networkErrors: "No forms came" };
		}
		const existingIds = idsOf([...newest.formsOfJob, ...newest.forms]);
		const mergedIds = mergeListChanges(idsOf(newest.formsOfJob), initialIds, selectedIds);
		return props.onSubmit(mergedIds.filter((id) => existingIds.includes(id)));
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
