import { useIntl } from "react-intl";
import { View } from "react-native";
import { type Address, AddressOptionsSheet, useAddressActions } from "@/components/AddressOptions";
import { buildThemedStyles, Icon, PressableRow, Text } from "@/tessaline";
import { formattedAddress } from "@/utils/format";
import { messages } from "./messages";

interface HeaderAddressProps {
	address: Address;
	/** The property's name. */
	name?: string | null;
	showIcon?: boolean;
	/** Shows the icon before the address, aligned with the content below. */
	iconFirst?: boolean;
}

/** The address in the header of a record's screen. */
export function HeaderAddress({
	address,
	name,
	showIcon = false,
	iconFirst = false,
}: HeaderAddressProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { pressProps, sheetProps } = useAddressActions(
		address,
		formatMessage(messages.copiedAddress),
	);
	const text = formattedAddress(address);
	return (
		<View testID="addressOption">
			<PressableRow
				{...pressProps}
				accessibilityLabel={[name, text].filter(Boolean).join("\n")}
				style={[styles.row, iconFirst && styles.top]}
			>
				{iconFirst ? <Icon name="directions" /> : null}
				<View style={styles.text}>
					{name ? (
						<Text emphasis="strong" hideFromScreenReader selectable={false}>
							{name}
						</Text>
					) : null}
					<Text hideFromScreenReader selectable={false}>
						{text}
					</Text>
				</View>
				{showIcon ? <Icon name="directions" color="interactive" /> : null}
			</PressableRow>
			<AddressOptionsSheet {...sheetProps} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", alignItems: "center", columnGap: tokens["space-small"] },
	top: { alignItems: "flex-start", columnGap: tokens["space-slim"] },
	text: { flex: 1 },
}));
