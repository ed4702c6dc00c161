/*
 * Offers a button that leads to the review screen of the invoice or quote, so that the client can
 * be asked to pay online. A query supplies the property ids, the preview and whether online
 * payments are allowed. The button stays away unless they are, and also for offline or unclear
 * payments.
 */
import { useIntl } from "react-intl";
import { View } from "react-native";
import { INVOICE_REVIEW_ROUTE, open, type ParamsOf, QUOTE_REVIEW_ROUTE } from "@/navigation/routes";
import { Button, buildThemedStyles } from "@/tessaline";
import { decodedId } from "@/utils/encodedId";
import { lastSale } from "@/utils/lastSale";
import { PayableWorkObjectTypes } from "../../utils";
import { messages } from "./messages";
import { usePaymentOutcomeQuery } from "./usePaymentOutcomeQuery";

type RequestOnlinePaymentProps = Pick<
	ParamsOf<"PaymentOutcome">,
	"isOfflinePayment" | "isUnclear" | "collectPaymentData"
> & { onPress: () => void };

/** Lets the client pay online later. Hidden while the payment may have been made already. */
export function RequestOnlinePayment({
	isOfflinePayment,
	isUnclear = false,
	collectPaymentData,
	onPress,
}: RequestOnlinePaymentProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const isHidden = isOfflinePayment || isUnclear;
	// Hooks can't be called conditionally, so the query hook runs before the early return and is
	// told about the hidden state.
	const paymentRequest = usePaymentOutcomeQuery(collectPaymentData, isHidden);
	if (isHidden || !paymentRequest.allowPortelloPayments) return null;
	const { workObjectId, workObjectType, clientId } = collectPaymentData;
	const { propertyIds, previewUrl } = paymentRequest;
	const openReview = () => {
		// Records the click before navigation starts.
		onPress();
		if (workObjectType === PayableWorkObjectTypes.INVOICE) {
			// The client pays later, so the invoice stays when the sale is closed.
			lastSale.remove(workObjectId);
			// This route is given decoded ids, while the quote route below gets them as they are.
			// Returning here keeps the quote review from opening too.
			return open(INVOICE_REVIEW_ROUTE, {
				id: decodedId(workObjectId),
				clientId: decodedId(clientId),
				propertyIds,
				preloadedPreviewUrl: previewUrl,
			});
		}
		// A quote has a single property, so the first id is enough; it is undefined when the list
		// is empty.
		open(QUOTE_REVIEW_ROUTE, {
			quoteId: workObjectId,
			clientId,
			propertyId: propertyIds[0],
			previewUrl,
		});
	};
	return (
		<View style={styles.request}>
			<Button
				type="tertiary"
				label={formatMessage(messages.requestOnlinePaymentLabel)}
				onPress={openReview}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	request: { marginTop: tokens["space-large"] },
}));
