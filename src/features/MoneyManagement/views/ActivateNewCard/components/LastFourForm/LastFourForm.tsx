import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useIntl } from "react-intl";
import { Button, Content, Form, Heading, InputText, Text } from "@/tessaline";
import { fetchSentCards, isCardActive } from "../../cards";
import { DIGIT_COUNT, digitsField, useDigitsStyles } from "../../digitsField";
import { useActivateNewCardWizard } from "../../wizard";
import { messages as pinMessages } from "../PINForm/messages";
import { messages } from "./messages";

interface Values {
	cardLast4: string;
}

const PIN_STEP = 2;

/** Finds the user's card by its last four digits. */
export function LastFourForm() {
	const { formatMessage } = useIntl();
	const styles = useDigitsStyles();
	const client = useApolloClient();
	const { formData, setFormData, setFormError, goToStep, stepCount } = useActivateNewCardWizard();
	const [cardError, setCardError] = useState<string>();
	const [hasText, setHasText] = useState(Boolean(formData.current.cardLast4));

	/** Returns the next step, or undefined if no card has these digits. */
	const findCardToActivate = async (last4: string): Promise<number | undefined> => {
		// Never from the cache: a card that is already active would keep its old PIN.
		const sentCards = await fetchSentCards(client);
		const card = sentCards.find((sentCard) => sentCard.last4 === last4);
		if (card) {
			setFormData({ cardLast4: last4, cardId: card.id });
			return PIN_STEP;
		}
		// On a second attempt, the first one may have succeeded after all.
		const { cardId, cardLast4 } = formData.current;
		if (!cardId || cardLast4 !== last4) return undefined;
		const isAlreadyActivated = await isCardActive(client, cardId);
		const resultStep = stepCount + 1;
		return isAlreadyActivated ? resultStep : undefined;
	};
	return (
		<Form<Values, number>
			initialValues={{ cardLast4: formData.current.cardLast4 ?? "" }}
			onSubmit={async ({ cardLast4 }) => {
				// `onSubmitError` gets what is thrown here, and shows it below the field.
				const nextStep = await findCardToActivate(cardLast4).catch(() => {
					throw formatMessage(pinMessages.genericErrorMessage);
				});
				if (!nextStep) throw formatMessage(messages.invalidCard);
				return nextStep;
			}}
			onSubmitError={setCardError}
			onSubmitSuccess={(nextStep) => {
				setFormError();
				goToStep(nextStep);
			}}
			renderStickySection={(submit, _label, isSubmitting) => (
				<Button
					label={formatMessage(messages.saveButtonLabel)}
					onPress={() => void submit()}
					loading={isSubmitting}
				/>
			)}
		>
			<Content>
				<Heading level="subtitle">{formatMessage(messages.heading)}</Heading>
				<Text>{formatMessage(messages.last4)}</Text>
				<Text>{formatMessage(messages.missingCard)}</Text>
				<InputText
					{...digitsField}
					name="cardLast4"
					placeholder={formatMessage(messages.enterLast4)}
					showMiniLabel={false}
					assistiveText={hasText ? formatMessage(messages.enterLast4) : undefined}
					invalid={cardError}
					onChangeText={(text?: string) => {
						setCardError(undefined);
						setHasText(Boolean(text));
					}}
					validations={{
						required: formatMessage(messages.enter4Digits),
						minLength: { value: DIGIT_COUNT, message: formatMessage(messages.enter4Digits) },
						pattern: { value: /^\d+$/, message: formatMessage(messages.specialChar) },
					}}
					styleOverride={{ inputText: styles.digits }}
				/>
			</Content>
		</Form>
	);
}
