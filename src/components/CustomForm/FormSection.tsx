import { memo } from "react";
import { View } from "react-native";
import type { FormSectionFields } from "@/providers/FormSubmissionQueue/questions";
import { ActionItem, buildThemedStyles, Card, Content } from "@/tessaline";
import type { FieldInputSettings } from "./FieldInput/FieldInput";
import { FormItem } from "./FormItem";
import { ItemGroup } from "./ItemGroup";
import { getSectionItems, isItemGroup } from "./model/sections";

export interface FormSectionSettings extends FieldInputSettings {
	/** "none": read-only. "inline": with inputs. "modal": read-only, but each section can be edited. */
	editMode?: "none" | "inline" | "modal";
	onPressEdit?: (edited: { section: FormSectionFields }) => void;
}

interface FormSectionProps extends FormSectionSettings {
	section: FormSectionFields;
}

export const FormSection = memo(function FormSection({
	section,
	editMode = "none",
	onPressEdit,
	...settings
}: FormSectionProps) {
	const styles = useStyles();
	const editState = editMode === "inline";
	const title = section.label ?? undefined;
	const entries = getSectionItems(section);
	const list = entries.length ? (
		<View style={styles.entries}>
			<Content spacing="none" childSpacing="base">
				{entries.map((entry) =>
					isItemGroup(entry) ? (
						<ItemGroup
							key={`group ${entry.key}`}
							{...settings}
							itemGroup={entry}
							editState={editState}
						/>
					) : (
						<FormItem key={entry.key} {...settings} item={entry} editState={editState} />
					),
				)}
			</Content>
		</View>
	) : null;

	if (editMode === "modal") {
		const mayEdit = entries.length > 0 && onPressEdit;
		return (
			<Card>
				<ActionItem
					title={title}
					actionIconAlignment="flex-start"
					onPress={mayEdit ? () => onPressEdit({ section }) : undefined}
				/>
				{list}
			</Card>
		);
	}
	return (
		<Card>
			<ActionItem title={title} />
			{list}
		</Card>
	);
});

const useStyles = buildThemedStyles((tokens) => ({
	entries: { paddingHorizontal: tokens["space-base"], paddingBottom: tokens["space-base"] },
}));
