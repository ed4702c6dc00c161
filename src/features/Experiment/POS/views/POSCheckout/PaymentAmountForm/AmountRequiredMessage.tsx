import { useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { Announced, Text } from "@/tessaline";
import type { AmountFormValues } from "../wizard";
import { getSaleAmount } from "./amountForm";
import { messages } from "./messages";

/** Disappears as soon as there is something to pay. */
export function AmountRequiredMessage() {
	const { formatMessage } = useIntl();
	// All fields have a value from the start, although the type allows for missing ones.
	const values = useWatch<AmountFormValues>() as AmountFormValues;
	if (getSaleAmount(values) > 0) return null;
	return (
		<Announced>
			<Text align="center" variation="error">
				{formatMessage(messages.amountRequired)}
			</Text>
		</Announced>
	);
}
