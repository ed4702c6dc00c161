import { useIntl } from "react-intl";
import { InputText } from "@/tessaline";
import { messages } from "./messages";

const MAX_NAME_LENGTH = 255;

/** The set's name, which the client will see. */
export function ChoiceSetNameInput({ autoFocus = false }: { autoFocus?: boolean }) {
	const { formatMessage } = useIntl();
	return (
		<InputText
			name="name"
			placeholder={formatMessage(messages.nameInputPlaceholder)}
			clearable="always"
			autoFocus={autoFocus}
			validations={{
				validate: (name: string | undefined) =>
					Boolean(name?.trim()) || formatMessage(messages.nameRequiredError),
				maxLength: { value: MAX_NAME_LENGTH, message: formatMessage(messages.nameMaxLengthError) },
			}}
		/>
	);
}
