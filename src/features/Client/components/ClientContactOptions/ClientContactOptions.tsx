/*
 * Puts the phone, text and assistant buttons in one row for a client. The phone button needs both
 * the permission to call and a number, and either dials or opens the sheet of numbers; `SmsButton`
 * decides for itself whether it shows.
 */
import { useRef } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { dial, PhoneOptionsSheet } from "@/components/ContactOptionsSheets";
import { BriskoAIButton } from "@/components/NavigationHeader";
import { type BottomSheetHandle, IconButton } from "@/tessaline";
import { useClientViewPermissions } from "../../hooks";
import type { ClientPhoneSelection } from "./getClientPhones";
import { messages } from "./messages";
import { SmsButton } from "./SmsButton";

/** Calls or texts a client, from the header of any screen about one. */
export function ClientContactOptions({ clientNumbers }: { clientNumbers: ClientPhoneSelection }) {
	const { formatMessage } = useIntl();
	const { canCall } = useClientViewPermissions();
	// Links the phone button to the sheet, which is rendered under the same `canCall` check; the
	// ref is null until the sheet is mounted.
	const sheetRef = useRef<BottomSheetHandle>(null);
	const { clientPhoneNumber, clientPhoneNumbers } = clientNumbers;
	return (
		<View style={styles.row}>
			{canCall && clientPhoneNumber ? (
				<IconButton
					name="phone"
					color="heading"
					accessibilityLabel={formatMessage(messages.phoneContactA11YLabel)}
					onPress={() => {
						// A single number leaves nothing to choose, so it is dialled without
						// opening the sheet.
						if (clientPhoneNumbers.length > 1) sheetRef.current?.open();
						else dial(clientPhoneNumber);
					}}
				/>
			) : null}
			<SmsButton clientNumbers={clientNumbers} />
			{canCall ? (
				<PhoneOptionsSheet
					phoneNumbers={clientPhoneNumbers}
					phoneOptionsRef={sheetRef}
					showCopyOption={false}
				/>
			) : null}
			<BriskoAIButton />
		</View>
	);
}

const styles = StyleSheet.create({ row: { flexDirection: "row" } });
