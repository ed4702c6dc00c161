import type { ReactNode } from "react";
import { View } from "react-native";
import { buildThemedStyles, Card, Heading, Text } from "@/tessaline";

interface Props {
	headerText: string;
	/** The period that the figures are of. */
	supportingText: ReactNode;
	kpis: ReactNode;
}

/** One group of figures. */
export function BusinessHealthCard({ headerText, supportingText, kpis }: Props) {
	const styles = useStyles();
	return (
		<Card>
			<View style={styles.content}>
				<Heading level="subHeading">{headerText}</Heading>
				{typeof supportingText === "string" ? (
					<Text level="textSupporting" variation="textSecondary">
						{supportingText}
					</Text>
				) : (
					supportingText
				)}
				<View style={styles.rows}>{kpis}</View>
			</View>
		</Card>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { paddingHorizontal: tokens["space-base"], paddingTop: tokens["space-base"] },
	rows: { paddingTop: tokens["space-smaller"] },
}));
