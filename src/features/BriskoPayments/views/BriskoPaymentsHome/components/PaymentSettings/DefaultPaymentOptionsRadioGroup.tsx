import { useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { RadioButtonGroup } from "@/components/CustomForm";
import {
	type InvoiceOrQuote,
	BriskoPaymentsDefaultPaymentPreference as Preference,
} from "@/graphql/enums";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useUserContext } from "@/providers/User";
import { Text } from "@/tessaline";
import { recordEvent } from "@/utils/analytics";
import { eventClickedDefaultPaymentOptions } from "../../../../setUpEvents";
import { messages } from "./messages";

export type OnDefaultChange = (
	preference: Preference,
	objectType: InvoiceOrQuote,
) => Promise<void> | void;

interface Props {
	objectType: InvoiceOrQuote;
	value: Preference | undefined;
	onValueChange?: OnDefaultChange;
}

const options = [
	{ value: Preference.ACH_AND_CREDIT_CARD, label: messages.achAndCreditCardOptionLabel },
	{ value: Preference.CREDIT_CARD, label: messages.creditCardOptionLabel },
	{ value: Preference.ACH, label: messages.achOptionLabel },
];

/** The default payment methods of new quotes or invoices. */
export function DefaultPaymentOptionsRadioGroup({ objectType, value, onValueChange }: Props) {
	const { formatMessage } = useIntl();
	const isAdmin = useUserContext().user.admin;
	const [wanted, setWanted] = useState<Preference>();
	const [choose, isChoosing] = useOneAtATime(async (preference: Preference) => {
		setWanted(preference);
		const done = onValueChange?.(preference, objectType);
		recordEvent(eventClickedDefaultPaymentOptions(objectType, preference));
		await done;
		setWanted(undefined);
	});
	return (
		<View>
			<Text variation="greyBlueDark" emphasis="strong">
				{formatMessage(messages.defaultOptionsTitle)}
			</Text>
			<RadioButtonGroup
				options={options.map((option) => ({
					value: option.value,
					label: formatMessage(option.label),
					disabled: !isAdmin || isChoosing,
				}))}
				value={wanted ?? value}
				onChange={(preference) => void choose(preference)}
			/>
		</View>
	);
}
