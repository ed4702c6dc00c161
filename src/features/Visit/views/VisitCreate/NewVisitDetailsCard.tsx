import { useIntl } from "react-intl";
import { Card, Content, InputText, Text } from "@/tessaline";
import { usePciRule } from "@/utils/pciCompliance";
import { messages } from "./messages";

interface NewVisitDetailsCardProps {
	/** Shown below the fields. */
	priceNotice?: string;
}

export function NewVisitDetailsCard({ priceNotice }: NewVisitDetailsCardProps) {
	const { formatMessage } = useIntl();
	const pciRule = usePciRule();
	return (
		<Card>
			<Content childSpacing="small">
				<InputText name="title" placeholder={formatMessage(messages.visitTitlePlaceholder)} />
				<InputText
					name="instructions"
					multiline
					placeholder={formatMessage(messages.visitInstructionsPlaceholder)}
					validations={pciRule}
				/>
				{priceNotice ? <Text variation="subdued">{priceNotice}</Text> : null}
			</Content>
		</Card>
	);
}
