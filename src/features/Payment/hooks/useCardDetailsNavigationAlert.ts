import { useIsFocused, useNavigation, usePreventRemove } from "@react-navigation/native";
import { useIntl } from "react-intl";
import { Keyboard } from "react-native";
import { askBeforeLeaving } from "../components/PaymentOverlay/askBeforeLeaving";
import { cardMessages } from "../components/PaymentOverlay/messages";

interface CardDetailsAlert {
	hasEnteredCardDetails: boolean;
	enteringCardDetails: boolean;
	/** The client is being charged: nobody leaves anyway. */
	loading: boolean;
}

/** Asks before a card that was typed in is thrown away. */
export function useCardDetailsNavigationAlert({
	hasEnteredCardDetails,
	enteringCardDetails,
	loading,
}: CardDetailsAlert): void {
	const navigation = useNavigation();
	const { formatMessage } = useIntl();
	// Screens that lie below others are asked too when all of them close, such as after a payment.
	const isFocused = useIsFocused();
	const hasSomethingToLose = enteringCardDetails && hasEnteredCardDetails && !loading;
	usePreventRemove(hasSomethingToLose && isFocused, ({ data }) => {
		Keyboard.dismiss();
		askBeforeLeaving(formatMessage, cardMessages, () => navigation.dispatch(data.action));
	});
}
