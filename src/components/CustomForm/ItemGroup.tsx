import { useIntl } from "react-intl";
import { View } from "react-native";
import type {
	FormItemFields,
	FormItemGroupFields,
} from "@/providers/FormSubmissionQueue/questions";
import { buildThemedStyles, Content, Text } from "@/tessaline";
import type { FieldInputSettings } from "./FieldInput/FieldInput";
import { FieldView } from "./FieldView/FieldView";
import { messages } from "./FieldView/messages";
import { FormItem } from "./FormItem";
import { processSeparators } from "./model/groupAnswer";
import { sortByOrder } from "./model/sections";

interface ItemGroupProps extends FieldInputSettings {
	itemGroup: FormItemGroupFields;
	editState: boolean;
}

/** Related questions, stacked or side by side. If read-only, they show one joint answer. */
export function ItemGroup({ itemGroup, editState, ...settings }: ItemGroupProps) {
	const styles = useStyles();
	const items = sortByOrder(itemGroup.items?.nodes ?? []);
	if (!items.length) return null;
	return (
		<View style={styles.group}>
			{itemGroup.label ? (
				<Text level="textSupporting" variation="subdued">
					{itemGroup.label}
				</Text>
			) : null}
			{editState ? (
				<ItemGroupEdit items={items} {...settings} />
			) : (
				<ItemGroupView items={items} separators={itemGroup.style?.answerSeparators ?? [", "]} />
			)}
		</View>
	);
}

/** Adjacent questions that should be side by side share a row. */
function toRows(items: readonly FormItemFields[]): FormItemFields[][] {
	const rows: FormItemFields[][] = [];
	for (const item of items) {
		const row = rows.at(-1);
		if (item.style?.inline && row?.[0]?.style?.inline) row.push(item);
		else rows.push([item]);
	}
	return rows;
}

function ItemGroupEdit({
	items,
	...settings
}: FieldInputSettings & { items: readonly FormItemFields[] }) {
	return (
		<Content spacing="none" childSpacing="small">
			{toRows(items).map((row) => {
				const isInline = Boolean(row[0]?.style?.inline);
				return (
					<Content
						key={row.map(({ key }) => key).join("-")}
						direction={isInline ? "horizontal" : "vertical"}
						spacing="none"
						childSpacing="small"
					>
						{row.map((item) => (
							<FormItem
								key={item.key}
								{...settings}
								item={item}
								editState
								useLabelAsPlaceholder={isInline}
							/>
						))}
					</Content>
				);
			})}
		</Content>
	);
}

function ItemGroupView({
	items,
	separators,
}: {
	items: readonly FormItemFields[];
	separators: readonly string[];
}) {
	const { formatMessage } = useIntl();
	const [firstItem] = items;
	if (firstItem && items.length === 1) return <FieldView field={firstItem} />;
	return (
		<Text>{processSeparators(separators, items) || formatMessage(messages.emptyValueText)}</Text>
	);
}

const useStyles = buildThemedStyles((tokens) => ({ group: { gap: tokens["space-smaller"] } }));
