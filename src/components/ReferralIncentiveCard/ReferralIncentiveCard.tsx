/*
 * Shows a referral credit in a card, with one text as both the visible label and the accessibility
 * label. The amount is negated because it is a discount: a `value` of 25 is passed on as -25.
 */
import { useIntl } from "react-intl";
import { LabeledAmount } from "@/components/LabeledAmount";
import { Card } from "@/tessaline";
import { messages } from "./messages";

/** The client's discount for referring another client. */
export function ReferralIncentiveCard({ value }: { value: number }) {
	const title = useIntl().formatMessage(messages.referralCredit);
	return (
		<Card accessibilityLabel={title}>
			<LabeledAmount label={title} amount={-value} />
		</Card>
	);
}
