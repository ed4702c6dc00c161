/*
 * Draws one selectable card: a picture panel on the left, a title with bulleted items on the
 * right. The card keeps no state. Its parent says whether it is selected, and a press is only
 * reported back through `onPress`, so the look changes when the parent renders it again.
 */
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Picture } from "@/components/Picture";
import { buildThemedStyles, Heading, PressableRow, Text } from "@/tessaline";
import type { Experience } from "./experiences";

interface Props {
	experience: Experience;
	/**
	 * Sets the radio's checked state as well as the border and panel colors, so what is seen and
	 * what is announced can't differ.
	 */
	isSelected: boolean;
	onPress: () => void;
}

/** One of the two ways to use the app, as a radio button with a picture. */
export function ExperienceCard({
	experience: { title, items, picture, pictureSize },
	isSelected,
	onPress,
}: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	// Formatted once for two uses, the bullets and the spoken label, for example "Quote and
	// Schedule. Schedule jobs, Create quotes, Invoice clients".
	const itemTexts = items.map((item) => formatMessage(item));
	// The picture's grid stays 130 by 130 whatever its size, so at 120 px a unit is about 0.92 px.
	// Each bullet's key is its text, so the items of a card must differ in every language.
	return (
		<PressableRow
			accessibilityRole="radio"
			accessibilityState={{ checked: isSelected }}
			accessibilityLabel={`${formatMessage(title)}. ${itemTexts.join(", ")}`}
			onPress={onPress}
			style={[styles.card, isSelected && styles.selectedCard]}
		>
			<View style={[styles.panel, isSelected && styles.selectedPanel]}>
				<Picture shapes={picture} grid={[130, 130]} width={pictureSize} height={pictureSize} />
			</View>
			<View style={styles.texts}>
				<Heading level="subHeading" selectable={false}>
					{formatMessage(title)}
				</Heading>
				{itemTexts.map((text) => (
					<View key={text} style={styles.item}>
						<Text variation="textSecondary" selectable={false}>
							•
						</Text>
						<View style={styles.itemText}>
							<Text variation="textSecondary" selectable={false}>
								{text}
							</Text>
						</View>
					</View>
				))}
			</View>
		</PressableRow>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	card: {
		flexDirection: "row",
		overflow: "hidden",
		// Always thick, so that selecting it doesn't move its texts.
		borderWidth: tokens["border-thick"],
		borderColor: tokens["color-border"],
		borderRadius: tokens["radius-large"],
	},
	selectedCard: { borderColor: tokens["color-success"] },
	panel: {
		width: 128,
		alignItems: "center",
		justifyContent: "flex-end",
		backgroundColor: tokens["color-surface--background"],
	},
	selectedPanel: { backgroundColor: tokens["color-green--lightest"] },
	texts: {
		flex: 1,
		justifyContent: "center",
		gap: tokens["space-smaller"],
		padding: tokens["space-base"],
	},
	item: { flexDirection: "row", gap: tokens["space-small"] },
	itemText: { flex: 1 },
}));
