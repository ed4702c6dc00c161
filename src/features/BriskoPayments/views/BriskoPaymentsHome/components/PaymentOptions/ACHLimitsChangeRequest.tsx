import { type MessageDescriptor, useIntl } from "react-intl";
import { View } from "react-native";
import { BriskoPaymentsLimitsChangeRequestStatus as Status } from "@/graphql/enums";
import { useFormattedDateText } from "@/hooks/useAccountFormats";
import { buildThemedStyles, StatusLabel, type StatusType, Text } from "@/tessaline";
import { englishTexts } from "../PaymentSettings/englishTexts";
import { messages } from "./messages";
import type { ChangeRequest } from "./useAchLimitsChangeRequest";

/** Partial, since the service may add statuses. */
const looks: Partial<Record<string, [StatusType, MessageDescriptor, MessageDescriptor]>> = {
	[Status.PENDING]: ["warning", messages.pendingLabel, messages.limitIncreasePending],
	[Status.APPROVED]: ["success", messages.approvedLabel, messages.limitIncreaseApproved],
	[Status.DECLINED]: ["critical", messages.declinedLabel, messages.limitIncreaseDeclined],
};

export function ACHLimitsChangeRequest({ changeRequest }: { changeRequest: ChangeRequest }) {
	const { formatMessage, locale } = useIntl();
	const formatDate = useFormattedDateText();
	const styles = useStyles();
	const [status, label, explanation] = looks[changeRequest.status] ?? [];
	return (
		<View style={styles.card}>
			<View style={styles.title}>
				<View style={styles.name}>
					<Text emphasis="strong">{englishTexts.limitIncreaseTitle}</Text>
				</View>
				{label ? <StatusLabel status={status} text={formatMessage(label)} /> : null}
			</View>
			<Text variation="textSecondary">
				{formatMessage(messages.requestedOn, {
					date: formatDate(changeRequest.requestedAt, "accountFormat", locale),
				})}
			</Text>
			{explanation ? <Text>{formatMessage(explanation)}</Text> : null}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	card: { gap: tokens["space-small"] },
	title: { flexDirection: "row", alignItems: "center", gap: tokens["space-base"] },
	name: { flexShrink: 1 },
}));
