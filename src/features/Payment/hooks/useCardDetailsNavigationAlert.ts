import { useIsFocused, useNavigation, usePreventRemove } from "@react-navigation/native";
import { useIntl } from "react-intl";
import { Keyboard } from "react-native";
import { confirmDiscard } from "../components/PaymentOverlay/confirmDiscard";
import { cardMessages } from "../components/PaymentOverlay/messages";

interface CardDetailsAlert {
	hasEnteredCardDetails: boolean;
	enteringCardDetails: boolean;
	/** During a charge the screen can't be left anyway. */
	loading: boolean;
}

/** Asks before a typed card is discarded. */
export function useCardDetailsNavigationAlert({
	hasEnteredCardDetails,
	enteringCardDetails,
	loading,
}: CardDetailsAlert): void {
	const navigation = useNavigation();
	const { formatMessage } = useIntl();
	// When several screens close at once, e.g. after a payment, those below are asked too.
	const isFocused = useIsFocused();
	const hasSomethingToLose = enteringCardDetails && hasEnteredCardDetails && !loading;
	usePreventRemove(hasSomethingToLose && isFocused, ({ data }) => {
		Keyboard.dismiss();
		confirmDiscard(formatMessage, cardMessages, () => navigation.dispatch(data.action));
	});
}
