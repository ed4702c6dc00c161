import { useIntl } from "react-intl";
import { Card, Content, InputText } from "@/tessaline";
import { messages } from "./messages";

/** The set's name, which the client will see. */
export function NameInput({ autoFocus = false }: { autoFocus?: boolean }) {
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
				maxLength: { value: 255, message: formatMessage(messages.nameMaxLengthError) },
			}}
		/>
	);
}

export const QuoteCreateChoiceSet = () => (
	<Card>
		<Content>
			<NameInput autoFocus />
		</Content>
	</Card>
);
