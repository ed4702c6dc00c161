import { useIntl } from "react-intl";
import { LabeledAmount } from "@/components/LabeledAmount";
import { Card } from "@/tessaline";
import { messages } from "./messages";

/** What the client gets off for having brought another one. */
export function ReferralIncentiveCard({ value }: { value: number }) {
	const title = useIntl().formatMessage(messages.referralCredit);
	return (
		<Card accessibilityLabel={title}>
			<LabeledAmount label={title} amount={-value} />
		</Card>
	);
}
