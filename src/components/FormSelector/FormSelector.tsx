import { useCallback, useMemo } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { ChecklistRow } from "@/components/ChecklistRow";
import { Form } from "@/components/Form";
import { List } from "@/components/List";
import { commonMessages } from "@/intl";
import { navigateBack } from "@/navigation/routes";
import { Banner, buildThemedStyles, useFormController } from "@/tessaline";
import { useLatest } from "@/utils/useLatest";
import { messages } from "./messages";

export interface NamedForm {
	id: string;
	name: string;
}

/** Whether a form is ticked, for those where somebody has changed that. */
export type FormChoice = Record<string, boolean>;

/** Which forms are ticked after the change. Those that the list doesn't offer stay. */
export const applyChoice = (
	choice: FormChoice,
	selectedForms: readonly NamedForm[],
	forms: readonly NamedForm[],
): NamedForm[] => {
	const before = new Set(selectedForms.map(({ id }) => id));
	return [
		...selectedForms.filter(({ id }) => choice[id] ?? true),
		...forms.filter(({ id }) => choice[id] && !before.has(id)),
	];
};

interface FormSelectorProps {
	/** To choose from. */
	forms: readonly NamedForm[];
	/** They are ticked at first. */
	selectedForms: readonly NamedForm[];
	/** It rejects as a form's save does. */
	onSubmit: (choice: FormChoice) => Promise<unknown>;
	saveButtonLabel: string;
	/** Says what it does to take a form away that was there before. */
	removalWarningMessage: string;
	serverValidationErrorMessage?: string;
}

/** Ticks the forms that belong to a piece of work. */
export function FormSelector({
	onSubmit,
	saveButtonLabel,
	serverValidationErrorMessage,
	...list
}: FormSelectorProps) {
	const { formatMessage } = useIntl();
	return (
		<Form<{ formSelection: FormChoice }>
			initialValues={{ formSelection: {} }}
			saveButtonLabel={saveButtonLabel}
			scrollEnabled={false}
			onSubmit={({ formSelection }) => onSubmit(formSelection)}
			onSubmitSuccess={navigateBack}
			errorTitle={serverValidationErrorMessage ?? formatMessage(commonMessages.defaultError)}
		>
			<Checklist {...list} />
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
	const { field } = useFormController({ name: "formSelection" });
	const choice = field.value as FormChoice;
	const before = useMemo(() => new Set(selectedForms.map(({ id }) => id)), [selectedForms]);
	const latest = useLatest((id: string) => {
		const { [id]: changed, ...others } = choice;
		// Back to what it was is no change.
		field.onChange(changed === undefined ? { ...others, [id]: !before.has(id) } : others);
	});
	const toggle = useCallback((id: string) => latest.current(id), []);
	const rows = forms.map(({ id, name }) => ({
		id,
		renderOverride: {
			data: choice[id] ?? before.has(id),
			render: (checked: boolean) => (
				<ChecklistRow id={id} label={name} checked={checked} onToggle={toggle} />
			),
		},
	}));
	return (
		<View style={styles.list}>
			{selectedForms.some(({ id }) => choice[id] === false) ? (
				<Banner type="warning" text={removalWarningMessage} />
			) : null}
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
