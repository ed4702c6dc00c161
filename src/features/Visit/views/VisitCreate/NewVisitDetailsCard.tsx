import { useIntl } from "react-intl";
import { Card, Content, InputText } from "@/tessaline";
import { usePciRule } from "@/utils/pciCompliance";
import { messages } from "./messages";

export function NewVisitDetailsCard() {
	const { formatMessage } = useIntl();
	return (
		<Card>
			<Content childSpacing="small">
				<InputText name="title" placeholder={formatMessage(messages.visitTitlePlaceholder)} />
				<InputText
					name="instructions"
					multiline
					placeholder={formatMessage(messages.visitInstructionsPlaceholder)}
					validations={usePciRule()}
				/>
			</Content>
		</Card>
	);
}
