import { View } from "react-native";
import { useQuoteStatusChanges } from "@/features/Quote";
import { cancelledByUser } from "@/graphql/submit";
import { useCloseScreen } from "@/hooks/useCloseScreen";
import { buildThemedStyles, type FormSubmitError } from "@/tessaline";
import { ApproveLater } from "../../components/PaymentOverlay";
import { useBriskoLogging } from "../../hooks";
import { messages } from "./messages";

const scopeContext = { component: "view", isCollectPaymentsRefreshMobile: true };

/** For the log: the texts of the service or the request, which don't depend on the user's language. */
const getErrorLogText = (failure: FormSubmitError): string =>
	"userErrors" in failure ? Object.values(failure.userErrors).join(", ") : failure.networkErrors;

/** Goes back to the approved quote, whose deposit is still due. */
export function ApproveWithoutDeposit({
	quoteId,
	onPress,
}: {
	quoteId: string;
	onPress: () => void;
}) {
	const styles = useStyles();
	const { recordErrorLog } = useBriskoLogging({ scope: "CollectPaymentView", scopeContext });
	const { approveOrThrow } = useQuoteStatusChanges(quoteId);
	const closeScreen = useCloseScreen();
	const approve = async () => {
		onPress();
		try {
			await approveOrThrow();
		} catch (error) {
			if (error !== cancelledByUser)
				recordErrorLog(messages.approveQuoteError.defaultMessage, {
					action: "approve_quote_and_deposit_later",
					error: getErrorLogText(error as FormSubmitError),
				});
			throw error;
		}
	};
	return (
		<View style={styles.approve}>
			<ApproveLater onApproved={closeScreen} onApprove={approve} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	approve: { paddingHorizontal: tokens["space-base"], paddingBottom: tokens["space-base"] },
}));
