import { useIntl } from "react-intl";
import { Card, Content, InputText, Text } from "@/tessaline";
import { usePciRule } from "@/utils/pciCompliance";
import { messages } from "./messages";

export function NewVisitDetailsCard({ note }: { note?: string }) {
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
				{note ? <Text variation="subdued">{note}</Text> : null}
			</Content>
		</Card>
	);
}
