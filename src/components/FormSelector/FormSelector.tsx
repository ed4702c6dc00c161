import { useCallback, useMemo } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { ChecklistRow } from "@/components/ChecklistRow";
import { Form, sendChanges } from "@/components/Form";
import { List } from "@/components/List";
import { commonMessages } from "@/intl";
import { navigateBack } from "@/navigation/routes";
import { Banner, buildThemedStyles, useFormController } from "@/tessaline";
import { idsOf, mergeListChanges } from "@/utils/mergeListChanges";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";

export interface NamedForm {
	id: string;
	name: string;
}

interface FormSelectorProps {
	/** The id of the record that has the forms. */
	record?: string;
	/** The forms to choose from. */
	forms: readonly NamedForm[];
	/** The forms that are ticked at first. */
	selectedForms: readonly NamedForm[];
	/** Called with the ids that are ticked now, and those that were before. Rejects with a `FormSubmitError`. */
	onSubmit: (selectedIds: string[], initialIds: string[]) => Promise<unknown>;
	saveButtonLabel: string;
	/** Explains the effect of removing a form that was there before. */
	removalWarningMessage: string;
	serverValidationErrorMessage?: string;
}

/** Selects the forms of a job or an assessment. */
export function FormSelector({
	record,
	onSubmit,
	saveButtonLabel,
	serverValidationErrorMessage,
	...checklistProps
}: FormSelectorProps) {
	const { formatMessage } = useIntl();
	return (
		<Form<{ formIds: string[] }>
			record={record}
			initialValues={{ formIds: idsOf(checklistProps.selectedForms) }}
			saveButtonLabel={saveButtonLabel}
			scrollEnabled={false}
			onSubmit={sendChanges(({ values, valuesBefore }) =>
				onSubmit(values.formIds, valuesBefore.formIds ?? []),
			)}
			onSubmitSuccess={navigateBack}
			errorTitle={serverValidationErrorMessage ?? formatMessage(commonMessages.defaultError)}
		>
			<Checklist {...checklistProps} />
		</Form>
	);
}

function Checklist({
	forms,
	selectedForms,
	removalWarningMessage,
}: Pick<FormSelectorProps, "forms" | "selectedForms" | "removalWarningMessage">) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { field } = useFormController({ name: "formIds" });
	const selectedIds = field.value as string[];
	const initialIds = useMemo(() => idsOf(selectedForms), [selectedForms]);
	const latestToggle = useLatest((id: string) => {
		const newIds = selectedIds.includes(id)
			? selectedIds.filter((selectedId) => selectedId !== id)
			: [...selectedIds, id];
		// Keeps the original order, so that restoring the original selection counts as no change.
		field.onChange(mergeListChanges(initialIds, initialIds, newIds));
	});
	// Stable, so that a press rerenders only the row that changes.
	const toggle = useCallback((id: string) => latestToggle.current(id), []);
	const isAnyRemoved = initialIds.some((id) => !selectedIds.includes(id));
	const rows = forms.map(({ id, name }) => ({
		id,
		renderOverride: {
			data: selectedIds.includes(id),
			render: (checked: boolean) => (
				<ChecklistRow id={id} label={name} checked={checked} onToggle={toggle} />
			),
		},
	}));
	return (
		<View style={styles.list}>
			{isAnyRemoved ? <Banner type="warning" text={removalWarningMessage} /> : null}
			<List
				items={rows}
				emptyContent={{ icon: "jobForms", description: formatMessage(messages.noForms) }}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	list: { flex: 1, minHeight: 0, width: "100%", backgroundColor: tokens["color-surface"] },
}));
