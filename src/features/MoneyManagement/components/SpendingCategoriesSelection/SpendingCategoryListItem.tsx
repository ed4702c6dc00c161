import { memo } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { BaseSwitch, buildThemedStyles, Heading, PressableRow, Text } from "@/tessaline";
import type { SpendingCategory } from "../../hooks/useGroupedSpendingCategories";
import { messages } from "./messages";

interface SpendingCategoryListItemProps {
	/** A string is the name of a group. */
	entry: string | SpendingCategory;
	seeBreakdown: (category: SpendingCategory) => void;
}

/** Memoized, so that a switch rerenders only its own row. */
export const SpendingCategoryListItem = memo(
	({ entry, seeBreakdown }: SpendingCategoryListItemProps) => {
		const { formatMessage } = useIntl();
		const styles = useStyles();
		if (typeof entry === "string")
			return (
				<View style={styles.group}>
					<Heading level="subHeading" variation="subdued">
						{entry}
					</Heading>
				</View>
			);
		const { key, title, description } = entry;
		const breakdownLabel = formatMessage(messages.seeBreakdownInteractableText);
		return (
			<View style={styles.row}>
				<View style={styles.texts}>
					<Text emphasis="strong">{title}</Text>
					<Text level="textSupporting" variation="subdued">
						{description}
					</Text>
					<PressableRow
						accessibilityLabel={`${breakdownLabel}, ${title}`}
						onPress={() => seeBreakdown(entry)}
						hitSlop={{ top: 6, bottom: 12, right: 24 }}
						style={styles.link}
					>
						<Text variation="interactive">{breakdownLabel}</Text>
					</PressableRow>
				</View>
				<BaseSwitch name={key} accessibilityLabel={title} />
			</View>
		);
	},
);

const useStyles = buildThemedStyles((tokens) => ({
	group: {
		paddingTop: tokens["space-large"],
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-small"],
	},
	row: {
		flexDirection: "row",
		alignItems: "center",
		gap: tokens["space-base"],
		padding: tokens["space-base"],
		backgroundColor: tokens["color-surface"],
	},
	texts: { flex: 1 },
	link: { alignSelf: "flex-start", marginTop: tokens["space-small"] },
}));
