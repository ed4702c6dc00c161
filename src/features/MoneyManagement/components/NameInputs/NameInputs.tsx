import { useState } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { InputText } from "@/tessaline";
import { messages } from "./messages";
import { shortenNameForCard } from "./nameOnCard";
import { useNameInputsValidations } from "./useNameInputsValidations";

interface NameInputsProps {
	/** Without a name, the form's value is cleared. */
	setNameOnCard: (name?: string) => void;
	getFirstName: () => string | undefined;
	getLastName: () => string | undefined;
}

/** A card holder's legal name. If it is too long for the card, a field for a shorter one appears. */
export function NameInputs({ setNameOnCard, getFirstName, getLastName }: NameInputsProps) {
	const { formatMessage } = useIntl();
	const [hasNameOnCard, setHasNameOnCard] = useState(() =>
		Boolean(shortenNameForCard(getFirstName(), getLastName())),
	);
	const validations = useNameInputsValidations(hasNameOnCard);
	const { getValues } = useFormContext();
	const updateNameOnCard = (firstName?: string, lastName?: string) => {
		const shortenedName = shortenNameForCard(firstName, lastName);
		const currentNameOnCard = getValues("nameOnCard") || undefined;
		const previousSuggestion = shortenNameForCard(getFirstName(), getLastName());
		const isTypedByUser = currentNameOnCard && currentNameOnCard !== previousSuggestion;
		// A typed name stays while the card needs one.
		if (!shortenedName || !isTypedByUser) setNameOnCard(shortenedName);
		setHasNameOnCard(shortenedName !== undefined);
	};
	const sharedInputProps = { clearable: "always", autoCorrect: false } as const;
	return (
		<>
			<InputText
				{...sharedInputProps}
				name="firstName"
				placeholder={formatMessage(messages.firstNamePlaceholder)}
				validations={validations.firstName}
				onChangeText={(name?: string) => updateNameOnCard(name, getLastName())}
			/>
			<InputText
				{...sharedInputProps}
				name="lastName"
				placeholder={formatMessage(messages.lastNamePlaceholder)}
				validations={validations.lastName}
				onChangeText={(name?: string) => updateNameOnCard(getFirstName(), name)}
			/>
			{hasNameOnCard ? (
				<InputText
					{...sharedInputProps}
					name="nameOnCard"
					placeholder={formatMessage(messages.nameOnCardPlaceholder)}
					assistiveText={formatMessage(messages.nameOnCardAssistiveText)}
					validations={validations.nameOnCard}
				/>
			) : null}
		</>
	);
}
