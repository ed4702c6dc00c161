import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { buildThemedStyles, Glimmer, Text } from "@/tessaline";

export const cardHeight = 122;

interface Props extends PropsWithChildren {
	text: string;
	testID?: string;
}

/** Shown instead of the cards, with the reason. */
export function MessageCard({ text, testID, children }: Props) {
	const styles = useStyles();
	return (
		<View testID={testID} style={[styles.card, styles.plain]}>
			<Text variation="subdued" align="center">
				{text}
			</Text>
			{children}
		</View>
	);
}

/** A card's loading placeholder. */
export function ScheduleGlimmer() {
	const styles = useStyles();
	return (
		<View style={[styles.card, styles.glimmer]} testID="scheduleGlimmer">
			<Glimmer width="70%" height={20} />
			<Glimmer width="50%" height={16} />
			<Glimmer width="40%" height={16} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	card: {
		padding: tokens["space-base"],
		borderRadius: tokens["radius-large"],
		borderWidth: tokens["border-base"],
		borderColor: tokens["color-border"],
		backgroundColor: tokens["color-surface"],
	},
	plain: {
		minHeight: cardHeight,
		alignItems: "center",
		justifyContent: "center",
		gap: tokens["space-smaller"],
	},
	glimmer: { height: cardHeight, justifyContent: "center", gap: tokens["space-slim"] },
}));
