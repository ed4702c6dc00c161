import { type ReactNode, useState } from "react";
import { type IntlShape, useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import type { OnMyWayConfiguration, OnMyWayContact } from "@/components/AddressActions";
import { BottomBarLayout } from "@/components/BottomBarLayout";
import { Gradient } from "@/components/Gradient";
import { getErrorMessage } from "@/components/LoadAndError";
import { unconfirmedMessages } from "@/components/UnconfirmedMessage";
import { isRefusal, saveOutcomeOf } from "@/graphql/submit";
import { alerts } from "@/platform/alerts";
import {
	Button,
	buildThemedStyles,
	Chip,
	Divider,
	type FormSubmitError,
	showToast,
	Text,
} from "@/tessaline";
import { isDeviceOnline, showUnavailableNetworkAlert } from "@/utils/network";
import { messages } from "./messages";
import { useContactSelect } from "./useContactSelect";
import { ON_MY_WAY_MINUTES, useOnMyWayMinutes } from "./useOnMyWayMinutes";
import { useSendOnMyWayMessage } from "./useSendOnMyWayMessage";

/** Only a refusal is caused by the number. Without an answer, the text may have been sent. */
function showFailure(error: FormSubmitError, formatMessage: IntlShape["formatMessage"]): void {
	if (saveOutcomeOf(error) === "messageUnconfirmed") {
		return alerts.alert(
			formatMessage(unconfirmedMessages.title),
			formatMessage(unconfirmedMessages.details),
		);
	}
	if (!isDeviceOnline()) return showUnavailableNetworkAlert(formatMessage);
	const description = isRefusal(error)
		? formatMessage(messages.sendSmsAlertErrorDescription)
		: getErrorMessage(error, formatMessage);
	alerts.alert(formatMessage(messages.sendSmsAlertErrorTitle), description);
}

/** A number at which the client can call back. */
interface CallbackOption {
	owner: "personal" | "company";
	message: string;
	number: string;
}

interface SendOnMyWayMessageFormProps {
	appointmentId: string;
	appointmentContacts: OnMyWayContact[];
	onMyWayMessageTemplate: string;
	callbackOptions: CallbackOption[];
	onMyWayAssignedVehicle: OnMyWayConfiguration["onMyWayAssignedVehicle"];
	afterSubmit: () => void;
}

export function SendOnMyWayMessageForm({
	appointmentId,
	appointmentContacts,
	onMyWayMessageTemplate,
	callbackOptions,
	onMyWayAssignedVehicle: vehicle,
	afterSubmit,
}: SendOnMyWayMessageFormProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { minutes, setMinutes, saveDefaultOnMyWayMinutes } = useOnMyWayMinutes();
	const [callbackOption, setCallbackOption] = useState(callbackOptions[0]);
	const { selectedRecipientIds, renderContactSelectActionItem } =
		useContactSelect(appointmentContacts);
	const { loading, handleSubmit } = useSendOnMyWayMessage({ appointmentId });
	// Functions, since "$" has a special meaning in a replacement string.
	const message = onMyWayMessageTemplate
		.replace("{{ETA_MINUTES}}", () => minutes)
		.replace("{{CONTACT_NUMBER}}", () => callbackOption?.number ?? "");

	const send = async () => {
		try {
			await handleSubmit({ message, contactIds: selectedRecipientIds });
		} catch (error) {
			return showFailure(error as FormSubmitError, formatMessage);
		}
		showToast({
			message: formatMessage(messages.sendOnMyWayMessageSuccess),
			bottomTabsVisible: true,
		});
		saveDefaultOnMyWayMinutes();
		afterSubmit();
	};
	const vehicleDetails = [vehicle?.make, vehicle?.model, vehicle?.year].filter(Boolean).join(" ");
	return (
		<BottomBarLayout
			barElement={
				<Button
					label={formatMessage(messages.sendOnMyWayMessageButtonLabel)}
					loading={loading}
					onPress={() => void send()}
				/>
			}
		>
			<ScrollView contentContainerStyle={styles.content}>
				<View>
					<View style={styles.margins}>
						<Label>{formatMessage(messages.sendOnMyWayMessageRecipientsHeader)}</Label>
					</View>
					{renderContactSelectActionItem()}
					<View style={styles.margins}>
						<Divider />
					</View>
				</View>
				{vehicle ? (
					<Block title={formatMessage(messages.sendOnMyWayAssignedVehicleHeader)}>
						<Text>
							<Text emphasis="strong">{vehicle.name}</Text>
							{vehicleDetails ? `, ${vehicleDetails}` : null}
						</Text>
					</Block>
				) : null}
				{callbackOptions.length > 1 ? (
					<Block title={formatMessage(messages.sendOnMyWayCallbackHeader)}>
						<View accessibilityRole="radiogroup" style={styles.chips}>
							{callbackOptions.map((option) => (
								<Chip
									key={option.owner}
									label={option.message}
									accessibilityRole="radio"
									isActive={option.owner === callbackOption?.owner}
									onPress={() => setCallbackOption(option)}
								/>
							))}
						</View>
					</Block>
				) : null}
				<Block title={formatMessage(messages.sendOnMyWayMessageMinutesHeader)}>
					<MinutesChips minutes={minutes} onSelect={setMinutes} />
				</Block>
				<Block title={formatMessage(messages.sendOnMyWayMessageMessageHeader)}>
					<Text>{message}</Text>
				</Block>
			</ScrollView>
		</BottomBarLayout>
	);
}

interface MinutesChipsProps {
	minutes: string;
	onSelect: (minutes: string) => void;
}

function MinutesChips({ minutes, onSelect }: MinutesChipsProps) {
	const styles = useStyles();
	return (
		<View>
			<ScrollView
				horizontal
				showsHorizontalScrollIndicator={false}
				accessibilityRole="radiogroup"
				style={styles.row}
			>
				{ON_MY_WAY_MINUTES.map((option) => (
					<Chip
						key={option}
						label={option}
						accessibilityRole="radio"
						// Not translated.
						accessibilityLabel={`${option} minutes`}
						isActive={option === minutes}
						onPress={() => onSelect(option)}
					/>
				))}
			</ScrollView>
			<Gradient position="end" width="narrow" />
		</View>
	);
}

const Label = ({ children }: { children: string }) => (
	<Text level="textSupporting" variation="subdued">
		{children}
	</Text>
);

function Block({ title, children }: { title: string; children: ReactNode }) {
	const styles = useStyles();
	return (
		<View style={[styles.margins, styles.block]}>
			<Label>{title}</Label>
			{children}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { paddingVertical: tokens["space-base"], rowGap: tokens["space-large"] },
	margins: { paddingHorizontal: tokens["space-base"] },
	block: { rowGap: tokens["space-small"] },
	// Compensates for the chips' own margins.
	chips: { flexDirection: "row", flexWrap: "wrap", marginHorizontal: -tokens["space-smaller"] },
	row: { marginLeft: -tokens["space-smaller"] },
}));
