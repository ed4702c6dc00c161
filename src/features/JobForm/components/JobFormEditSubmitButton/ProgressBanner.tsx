import { useIntl } from "react-intl";
import { View } from "react-native";
import { buildThemedStyles, ProgressBar, Text } from "@/tessaline";
import { messages } from "../../views/JobFormEdit/messages";

interface ProgressBannerProps {
	answeredQuestionCount: number;
	requiredQuestionCount: number;
}

/** How many of the required answers are given. */
export function ProgressBanner({
	answeredQuestionCount,
	requiredQuestionCount,
}: ProgressBannerProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<View style={styles.banner}>
			<ProgressBar size="small" current={answeredQuestionCount} total={requiredQuestionCount} />
			<Text level="textSupporting" variation="subdued">
				{formatMessage(messages.progressBanner, { answeredQuestionCount, requiredQuestionCount })}
			</Text>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	banner: {
		gap: tokens["space-small"],
		paddingTop: tokens["space-smaller"],
		paddingHorizontal: tokens["space-base"],
		paddingBottom: tokens["space-slim"],
		backgroundColor: tokens["color-surface"],
		borderBottomWidth: tokens["border-base"],
		borderBottomColor: tokens["color-border"],
	},
}));
