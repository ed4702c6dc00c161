import { useApolloClient, useMutation } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { CardStatus } from "@/graphql/enums";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { haptics } from "@/platform/haptics";
import { CARD_ACTIVATE_MUTATION, isCardActive } from "../../cards";
import { useActivateNewCardWizard } from "../../wizard";
import { getEncryptedPin } from "./getEncryptedPin";
import { messages } from "./messages";

/** The service's errors for digits of a wrong card. */
const WRONG_CARD_ERRORS = ["Unable to find card", "Card is already activated or cancelled"];

/** Activates the card that the first step has found, and shows the result. */
export function useActivateCard() {
	const { formatMessage } = useIntl();
	const client = useApolloClient();
	const [activateCard] = useMutation(CARD_ACTIVATE_MUTATION);
	const { formData, setFormError, goToStep, stepCount } = useActivateNewCardWizard();

	const sendActivation = async (pin: string) => {
		const { cardLast4: last4 } = formData.current;
		if (!last4) throw { userErrors: { cardActivate: WRONG_CARD_ERRORS[0] } };
		const input = { encryptedPin: await getEncryptedPin(pin), last4 };
		const response = await apolloFormSubmitPromise(() => activateCard({ variables: { input } }));
		if (response.data.card?.status !== CardStatus.ACTIVE) throw new Error("The card isn't active");
	};
	const activateCardOnce = async (pin: string) => {
		try {
			await sendActivation(pin);
		} catch (error) {
			const { cardId } = formData.current;
			if (!cardId) throw error;
			// The activation may have succeeded, and only its response got lost.
			const isActivated = await isCardActive(client, cardId).catch(() => false);
			if (!isActivated) throw error;
		}
	};
	return async (pin: string): Promise<void> => {
		try {
			await activateCardOnce(pin);
			haptics.success();
			setFormError();
		} catch (error) {
			haptics.error();
			const { userErrors } = error as { userErrors?: Record<string, string> };
			const isWrongCard = WRONG_CARD_ERRORS.includes(userErrors?.cardActivate ?? "");
			setFormError({
				title: formatMessage(messages.errorTitle),
				message: formatMessage(
					isWrongCard ? messages.invalidCardNumber : messages.genericErrorMessage,
				),
			});
		}
		const resultStep = stepCount + 1;
		goToStep(resultStep);
	};
}
