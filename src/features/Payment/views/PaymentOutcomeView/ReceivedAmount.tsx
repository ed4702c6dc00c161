/*
 * Renders the sentence saying how much was received or recorded, with payment and tip added
 * together and the amount in bold. A payment of 80 with a tip of 12 reads as 92.
 */
import { useIntl } from "react-intl";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import type { ParamsOf } from "@/navigation/routes";
import { Text, Typography } from "@/tessaline";
import { sumAmounts } from "@/utils/workObjectAmounts";
import { messages } from "./messages";

type ReceivedAmountProps = Pick<
	ParamsOf<"PaymentOutcome">,
	"isOfflinePayment" | "paymentAmount" | "tipAmount"
>;

/** What the client has paid, with the tip. */
export function ReceivedAmount({
	isOfflinePayment,
	paymentAmount,
	tipAmount,
}: ReceivedAmountProps) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	// An offline payment was taken outside the app, so the text says recorded and not received.
	const message = isOfflinePayment
		? messages.paymentSuccessfulRecordedText
		: messages.paymentSuccessfulText;
	// Passing an element as a value makes formatMessage return a list of parts, which is why the
	// amount needs a key.
	return (
		<Text align="center">
			{formatMessage(message, {
				paymentAmount: (
					<Typography key="amount" fontWeight="semiBold" color="text">
						{formatCurrency(sumAmounts([paymentAmount, tipAmount]))}
					</Typography>
				),
			})}
		</Text>
	);
}
