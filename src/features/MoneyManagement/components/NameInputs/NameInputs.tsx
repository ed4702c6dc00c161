import { useState } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { InputText } from "@/tessaline";
import { messages } from "./messages";
import { nameToPrint } from "./names";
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
		Boolean(nameToPrint(getFirstName(), getLastName())),
	);
	const validations = useNameInputsValidations(hasNameOnCard);
	const { getValues } = useFormContext();
	const suggest = (firstName?: string, lastName?: string) => {
		const name = nameToPrint(firstName, lastName);
		const printed = getValues("nameOnCard") || undefined;
		const isTyped = printed && printed !== nameToPrint(getFirstName(), getLastName());
		if (!name || !isTyped) setNameOnCard(name);
		setHasNameOnCard(name !== undefined);
	};
	const field = { clearable: "always", autoCorrect: false } as const;
	return (
		<>
			<InputText
				{...field}
				name="firstName"
				placeholder={formatMessage(messages.firstNamePlaceholder)}
				validations={validations.firstName}
				onChangeText={(name?: string) => suggest(name, getLastName())}
			/>
			<InputText
				{...field}
				name="lastName"
				placeholder={formatMessage(messages.lastNamePlaceholder)}
				validations={validations.lastName}
				onChangeText={(name?: string) => suggest(getFirstName(), name)}
			/>
			{hasNameOnCard ? (
				<InputText
					{...field}
					name="nameOnCard"
					placeholder={formatMessage(messages.nameOnCardPlaceholder)}
					assistiveText={formatMessage(messages.nameOnCardAssistiveText)}
					validations={validations.nameOnCard}
				/>
			) : null}
		</>
	);
}
