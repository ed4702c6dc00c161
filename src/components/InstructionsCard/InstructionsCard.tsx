import { useIntl } from "react-intl";
import { View } from "react-native";
import { ActionItem, AutoLink, buildThemedStyles, Card } from "@/tessaline";
import { messages } from "./messages";

interface InstructionsCardProps {
	instructions?: string | null;
	canEdit?: boolean;
	onPress?: () => void;
}

/** What the crew has to know. */
export function InstructionsCard({ instructions, canEdit, onPress }: InstructionsCardProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<Card testID="instructionsCard">
			<ActionItem
				title={formatMessage(messages.title)}
				actionIcon={instructions ? "longArrowRight" : "add"}
				onPress={canEdit ? onPress : undefined}
			/>
			{instructions ? (
				<View style={styles.text}>
					<AutoLink>{instructions}</AutoLink>
				</View>
			) : null}
		</Card>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	text: {
		marginTop: -tokens["space-small"],
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-base"],
	},
}));
