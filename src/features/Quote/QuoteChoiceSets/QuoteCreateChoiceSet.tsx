import { Card, Content } from "@/tessaline";
import { ChoiceSetNameInput } from "./ChoiceSetNameInput";

/** The first step of a new set: its name. */
export const QuoteCreateChoiceSet = () => (
	<Card>
		<Content>
			<ChoiceSetNameInput autoFocus />
		</Content>
	</Card>
);
