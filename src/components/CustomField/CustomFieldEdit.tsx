import { useCallback } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, Content, Text } from "@/tessaline";
import type { CustomFieldValue } from "@/utils/customFields";
import { useLatest } from "@/utils/useLatest";
import { CustomFieldRow } from "./CustomFieldRow";
import { type CustomFieldGroup, groupCustomFields } from "./groupCustomFields";
import { MarketplaceAppHeader } from "./MarketplaceAppHeader";
import { messages } from "./messages";

export interface CustomFieldEditProps<Field extends CustomFieldValue = CustomFieldValue> {
	customFields?: Field[] | null;
	/** Focuses the first field, if it is a text field. */
	autoFocus?: boolean;
	/** Called with the caller's own list, in which the changed record already has its new value. */
	onChange: (customFields: Field[]) => void;
	wrapInContent?: boolean;
	/** For a new record: fields that can't be edited aren't mentioned. */
	createForm?: boolean;
}

/**
 * Edits the custom fields of a record by mutating the caller's objects. Never pass it a list from the cache:
 * `CustomFieldFormField` binds it to a form safely.
 */
export function CustomFieldEdit<Field extends CustomFieldValue>({
	customFields,
	autoFocus = false,
	onChange,
	wrapInContent = false,
	createForm = false,
}: CustomFieldEditProps<Field>) {
	const latestProps = useLatest({ customFields, onChange });
	const reportChange = useCallback(() => {
		const { customFields, onChange } = latestProps.current;
		if (customFields) onChange(customFields);
	}, []);
	if (!customFields) return null;
	const rows = groupCustomFields(customFields).map((group, groupIndex) => {
		const { customFields: fields, applicationId } = group;
		const isHidden =
			fields.every((field) => field.customFieldConfiguration.archived) ||
			(createForm && fields.every((field) => field.customFieldConfiguration.readOnly));
		if (isHidden) return null;
		const editableRows = fields.map((field, fieldIndex) => {
			const { id, readOnly, archived } = field.customFieldConfiguration;
			if (readOnly || archived) return null;
			const isFirst = groupIndex === 0 && fieldIndex === 0;
			return (
				<CustomFieldRow
					key={id}
					field={field}
					autoFocus={autoFocus && isFirst}
					onChange={reportChange}
				/>
			);
		});
		if (!applicationId) return editableRows;
		return (
			<AppFields key={applicationId} group={group} showNonEditableNote={!createForm}>
				{editableRows}
			</AppFields>
		);
	});
	return wrapInContent ? (
		<Content spacing="none" childSpacing="none">
			{rows}
		</Content>
	) : (
		rows
	);
}

interface AppFieldsProps {
	group: CustomFieldGroup;
	showNonEditableNote: boolean;
	children: React.ReactNode;
}

function AppFields({ group, showNonEditableNote, children }: AppFieldsProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { customFields, applicationUrl, nonEditableCount } = group;
	const appName = group.applicationName ?? "";
	const hasEditableFields = nonEditableCount < customFields.length;
	return (
		<View style={styles.app}>
			<MarketplaceAppHeader appName={appName} url={applicationUrl} />
			{hasEditableFields ? <View style={styles.appRows}>{children}</View> : null}
			{showNonEditableNote && nonEditableCount > 0 ? (
				<View style={hasEditableFields && styles.note}>
					<Text variation="subdued">
						{hasEditableFields
							? formatMessage(messages.someCustomFieldsAreNotEditable, { appName })
							: formatMessage(messages.allCustomFieldsAreNotEditable, { appName })}
					</Text>
				</View>
			) : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	app: { paddingVertical: tokens["space-small"] },
	appRows: {
		marginTop: tokens["space-small"],
		marginLeft: tokens["space-small"],
		paddingLeft: tokens["space-base"],
		borderLeftWidth: tokens["border-base"],
		borderLeftColor: tokens["color-border"],
	},
	note: { marginTop: tokens["space-small"] },
}));
