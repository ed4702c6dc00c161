import { useFormContext, useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, PressableRow, Text, useAnnounceChange } from "@/tessaline";
import { messages } from "./messages";

/** The number of allowed categories, and a button that turns all on or off. */
export function SpendingCategoryListHeader({ keys }: { keys: string[] }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { reset } = useFormContext();
	const activatedCategoriesCount = useWatch({ name: keys }).filter(Boolean).length;
	const setAllCategories = (isAllowed: boolean) =>
		// Keeps the default values, so that this counts as an unsaved change.
		reset(Object.fromEntries(keys.map((key) => [key, isAllowed])), { keepDefaultValues: true });
	const countText =
		activatedCategoriesCount === keys.length
			? formatMessage(messages.allCategoriesSelectedText)
			: formatMessage(messages.numberOfActiveCategoriesSelectedText, { activatedCategoriesCount });
	useAnnounceChange(countText);
	return (
		<View style={styles.header}>
			<View style={styles.count}>
				<Text emphasis="strong">{countText}</Text>
			</View>
			<PressableRow
				onPress={() => setAllCategories(activatedCategoriesCount === 0)}
				style={styles.action}
				hitSlop={8}
			>
				<Text emphasis="strong" variation="interactive">
					{formatMessage(
						activatedCategoriesCount === 0
							? messages.turnAllOnInteractiveText
							: messages.turnAllOffInteractiveText,
					)}
				</Text>
			</PressableRow>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	header: {
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-base"],
		minHeight: 52,
		paddingHorizontal: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
		borderBottomWidth: tokens["border-base"],
		borderBottomColor: tokens["color-border"],
		zIndex: tokens["elevation-base"],
	},
	count: { flex: 1 },
	action: { minHeight: 44, justifyContent: "center" },
}));
