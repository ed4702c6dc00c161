import { useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { RadioButtonGroup } from "@/components/CustomForm";
import { BriskoPaymentsDefaultPaymentPreference, type InvoiceOrQuote } from "@/graphql/enums";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useUserContext } from "@/providers/User";
import { Text } from "@/tessaline";
import { recordEvent } from "@/utils/analytics";
import { eventClickedDefaultPaymentOptions } from "../../../../setUpEvents";
import { messages } from "./messages";

export type OnDefaultChange = (
	preference: BriskoPaymentsDefaultPaymentPreference,
	objectType: InvoiceOrQuote,
) => Promise<void> | void;

interface Props {
	objectType: InvoiceOrQuote;
	value: BriskoPaymentsDefaultPaymentPreference | undefined;
	onValueChange?: OnDefaultChange;
}

const options = [
	{
		value: BriskoPaymentsDefaultPaymentPreference.ACH_AND_CREDIT_CARD,
		label: messages.achAndCreditCardOptionLabel,
	},
	{
		value: BriskoPaymentsDefaultPaymentPreference.CREDIT_CARD,
		label: messages.creditCardOptionLabel,
	},
	{ value: BriskoPaymentsDefaultPaymentPreference.ACH, label: messages.achOptionLabel },
];

/** The default payment methods of new quotes or invoices. */
export function DefaultPaymentOptionsRadioGroup({ objectType, value, onValueChange }: Props) {
	const { formatMessage } = useIntl();
	const isAdmin = useUserContext().user.admin;
	/** Shown while it is being saved. */
	const [newPreference, setNewPreference] = useState<BriskoPaymentsDefaultPaymentPreference>();
	const [savePreference, isSaving] = useOneAtATime(
		async (preference: BriskoPaymentsDefaultPaymentPreference) => {
			setNewPreference(preference);
			const savePromise = onValueChange?.(preference, objectType);
			recordEvent(eventClickedDefaultPaymentOptions(objectType, preference));
			await savePromise;
			setNewPreference(undefined);
		},
	);
	return (
		<View>
			<Text variation="greyBlueDark" emphasis="strong">
				{formatMessage(messages.defaultOptionsTitle)}
			</Text>
			<RadioButtonGroup
				options={options.map((option) => ({
					value: option.value,
					label: formatMessage(option.label),
					disabled: !isAdmin || isSaving,
				}))}
				value={newPreference ?? value}
				onChange={(preference) => void savePreference(preference)}
			/>
		</View>
	);
}
