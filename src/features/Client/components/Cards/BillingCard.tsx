/*
 * Wraps the billing fields in a card that has no header unless `showTitle` is set. It passes them
 * no values, since they belong to the surrounding form.
 */
import { useIntl } from "react-intl";
import { View } from "react-native";
import { Card, Content } from "@/tessaline";
import { Billing } from "../ClientFields";
import { messages } from "./messages";

/** Edits the form's `billing`: the six texts of an address. */
export function BillingCard({ showTitle = false }: { showTitle?: boolean }) {
	const { formatMessage } = useIntl();
	return (
		<Card header={showTitle ? { title: formatMessage(messages.billingCardTitle) } : undefined}>
			<Content>
				<View>
					<Billing />
				</View>
			</Content>
		</Card>
	);
}
