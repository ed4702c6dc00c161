import { useIntl } from "react-intl";
import { Card, Content, InputText } from "@/tessaline";
import { messages } from "./messages";

/** The form's fields `title` and `instructions`. */
export function TitleAndDescription() {
	const { formatMessage } = useIntl();
	const title = formatMessage(messages.title);
	const description = formatMessage(messages.description);
	return (
		<Card>
			<Content childSpacing="small">
				<InputText
					name="title"
					placeholder={title}
					accessibilityLabel={title}
					validations={{
						validate: (text: string | null | undefined) =>
							Boolean(text?.trim()) || formatMessage(messages.titleValidation),
					}}
					testID="TaskTitle"
				/>
				<InputText
					name="instructions"
					placeholder={description}
					accessibilityLabel={description}
					multiline
					testID="TaskDescription"
				/>
			</Content>
		</Card>
	);
}
