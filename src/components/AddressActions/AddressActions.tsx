import { useApolloClient } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	type Address,
	AddressOptionsSheet,
	handleMapAppLaunchBehaviour,
	useAddressActions,
} from "@/components/AddressOptions";
import { open, SEND_ON_MY_WAY_MESSAGE_ROUTE } from "@/navigation/routes";
import { alerts } from "@/platform/alerts";
import { useAuthorize } from "@/providers/Authorization";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { Button, buildThemedStyles } from "@/tessaline";
import { recordEvent } from "@/utils/analytics";
import { isDeviceOnline, showUnavailableNetworkAlert } from "@/utils/network";
import { ACCOUNT_DETAILS, GET_SMS_ON_MY_WAY_TEMPLATE } from "./documents";
import { messages } from "./messages";
import type { OnMyWayConfiguration } from "./types";

interface AddressActionsProps {
	address: Address;
	/** Without it, only "Directions" is shown. */
	onMyWayConfiguration?: OnMyWayConfiguration;
}

/** The buttons for a worker who sets out: directions to an address, and a text to the client. */
export function AddressActions({ address, onMyWayConfiguration }: AddressActionsProps) {
	const { formatMessage } = useIntl();
	const client = useApolloClient();
	const styles = useStyles();
	const { can } = useAuthorize();
	const hasIcons = !useFlags().flagEnabled(FLAGS.MobileHomeClockInCard);
	// Nothing here copies the address, so the message about that is empty.
	const { sheetProps } = useAddressActions(address, "");
	const template = onMyWayConfiguration?.onMyWayMessageTemplate;
	// An account without a template for this text has nothing to send.
	const canSendOnMyWayMessage = onMyWayConfiguration && template !== "" && can("sendOnMyWayText");

	const refetchTemplate = () => {
		if (!isDeviceOnline()) return showUnavailableNetworkAlert(formatMessage);
		// The request may have failed, and nothing else repeats it.
		client
			.refetchQueries({ include: [GET_SMS_ON_MY_WAY_TEMPLATE, ACCOUNT_DETAILS] })
			.catch(() => undefined);
		const hasFailed = onMyWayConfiguration?.isOnMyWayMissing;
		alerts.alert(formatMessage(hasFailed ? messages.omwFailed : messages.omwLoading));
	};
	const openOnMyWayMessage = () => {
		if (!onMyWayConfiguration || template === undefined) return refetchTemplate();
		recordEvent({
			name: "OMW text",
			customAttributes: { source: "Visit", platform: "Mobile" },
			sendToAmplitude: true,
		});
		open(SEND_ON_MY_WAY_MESSAGE_ROUTE, onMyWayConfiguration);
	};
	return (
		<View style={styles.row}>
			<View style={styles.half}>
				<Button
					label={formatMessage(messages.directionsLabel)}
					variation="cancel"
					size="small"
					icon={hasIcons ? "directions" : undefined}
					onPress={() =>
						handleMapAppLaunchBehaviour(address, () => sheetProps.addressOptionsRef.current?.open())
					}
				/>
			</View>
			{canSendOnMyWayMessage ? (
				<View style={styles.half}>
					<Button
						label={formatMessage(messages.omwLabel)}
						variation="cancel"
						size="small"
						icon={hasIcons ? "moveVisits" : undefined}
						onPress={openOnMyWayMessage}
					/>
				</View>
			) : null}
			<AddressOptionsSheet {...sheetProps} />
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	row: { flexDirection: "row", columnGap: tokens["space-small"] },
	half: { flex: 1 },
}));
