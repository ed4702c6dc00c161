import { useIntl } from "react-intl";
import { useFormattedDate, useFormattedTime } from "@/hooks/useAccountFormats";
import { ActionItem, Text } from "@/tessaline";
import type { IncompleteForm } from "../../../../utils/incompleteForms";
import { cardMessages as messages } from "./messages";

interface JobFormIncompleteCardProps {
	form: IncompleteForm;
	onPress: () => void;
}

/** One form with its progress. */
export function JobFormIncompleteCard({ form, onPress }: JobFormIncompleteCardProps) {
	const { formatMessage, locale } = useIntl();
	const formatDate = useFormattedDate();
	const formatTime = useFormattedTime();
	const { name, requiredFieldsCount: total, submission } = form;
	const unanswered = submission?.unansweredRequiredFieldsCount ?? total;

	const state = () => {
		if (!submission) return total > 0 ? undefined : formatMessage(messages.notFilled);
		const at = new Date(submission.updatedAt);
		const username = submission.lastUpdatedBy?.name.full;
		return formatMessage(username ? messages.lastUpdatedBy : messages.lastUpdated, {
			date: formatDate(at, "accountFormat", locale),
			time: formatTime(at),
			username,
		});
	};
	const text = state();
	return (
		<ActionItem
			icon={total > 0 ? "warning" : undefined}
			iconColor="warning"
			title={name}
			onPress={onPress}
		>
			{total > 0 ? (
				<Text>
					{formatMessage(messages.completedRequiredQuestions, {
						answeredRequiredFields: Math.max(0, total - unanswered),
						totalRequiredFields: total,
					})}
				</Text>
			) : null}
			{text ? <Text variation="subdued">{text}</Text> : null}
		</ActionItem>
	);
}
