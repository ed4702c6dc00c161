import { useIntl } from "react-intl";
import { View } from "react-native";
import { Content, PressableRow, Text } from "@/tessaline";
import { formattedAddress } from "@/utils/format";
import { AddressOptionsSheet } from "./AddressOptionsSheet";
import type { Address } from "./addressTexts";
import { messages } from "./messages";
import { useAddressActions } from "./useAddressActions";

interface AddressOptionsProps {
	address: Address;
	displayAddressLabel?: boolean;
	/** The name of the property or the person. */
	name?: string | null;
}

/** An address on a card. A tap shows directions, and a long press copies it. */
export function AddressOptions({
	address,
	displayAddressLabel = false,
	name,
}: AddressOptionsProps) {
	const { formatMessage } = useIntl();
	const { pressProps, sheetProps } = useAddressActions(
		address,
		formatMessage(messages.copiedAddress),
	);
	const text = formattedAddress(address);
	return (
		<View testID="addressOption">
			<PressableRow {...pressProps} accessibilityLabel={text} pressedStyle={{ opacity: 0.2 }}>
				<Content spacing="none" childSpacing="smaller">
					{displayAddressLabel ? (
						<Text emphasis="strong">{formatMessage(messages.address)}</Text>
					) : null}
					{name ? (
						<Text emphasis="strong" hideFromScreenReader selectable={false}>
							{name}
						</Text>
					) : null}
					<Text hideFromScreenReader selectable={false}>
						{text}
					</Text>
				</Content>
			</PressableRow>
			<AddressOptionsSheet {...sheetProps} />
		</View>
	);
}
