import { useEffect } from "react";
import { useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { countAnsweredRequiredQuestions } from "@/components/CustomForm";
import type { FormValues } from "@/providers/FormSubmissionQueue";
import { buildThemedStyles, ProgressBar, Text } from "@/tessaline";
import { messages } from "../../views/JobFormEdit/messages";

type ProgressBannerProps = Record<"answeredQuestionCount" | "requiredQuestionCount", number>;

/** How many of the required answers are given. */
export function ProgressBanner(counts: ProgressBannerProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<View style={styles.banner}>
			<ProgressBar
				size="small"
				current={counts.answeredQuestionCount}
				total={counts.requiredQuestionCount}
			/>
			<Text level="textSupporting" variation="subdued">
				{formatMessage(messages.progressBanner, counts)}
			</Text>
		</View>
	);
}

interface ProgressCounterProps {
	requiredKeys: readonly string[];
	onChange: (answeredCount: number) => void;
}

/** A component of its own inside the form, so that typing rerenders only the question itself. */
export function ProgressCounter({ requiredKeys, onChange }: ProgressCounterProps) {
	// The form changes its values in place, so only the computed number tells that they are others.
	const count = useWatch({
		compute: (values: FormValues) => countAnsweredRequiredQuestions(values, requiredKeys).length,
	});
	useEffect(() => onChange(count), [count, onChange]);
	return null;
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
