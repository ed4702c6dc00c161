import { memo, useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import {
	type EmailAddress,
	EmailOptionsSheet,
	getLocalizedContactLabel,
	type PhoneNumber,
	PhoneOptionsSheet,
	primaryFirst,
} from "@/components/ContactOptionsSheets";
import { screenTarget, useScreensWithCurrentData } from "@/hooks/useScreensWithCurrentData";
import { CLIENT_CONTACT_DETAILS_EDIT_ROUTE } from "@/navigation/routes";
import {
	ActionItem,
	type BottomSheetHandle,
	buildThemedStyles,
	Card,
	copyTextToClipboard,
} from "@/tessaline";
import { ClientContactItem } from "./ClientContactItem";
import { messages } from "./messages";

interface ClientContactDetailsCardProps {
	clientId: string;
	phones?: readonly PhoneNumber[];
	emails?: readonly EmailAddress[];
	/** Whether the user may edit clients. */
	editPermissions: boolean;
}

/** A client's phone numbers and e-mail addresses. */
export const ClientContactDetailsCard = memo(function ClientContactDetailsCard({
	clientId,
	phones = [],
	emails = [],
	editPermissions,
}: ClientContactDetailsCardProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const hasItems = phones.length + emails.length > 0;
	const { openEditor } = useScreensWithCurrentData({
		openEditor: () =>
			screenTarget(CLIENT_CONTACT_DETAILS_EDIT_ROUTE, {
				clientId,
				clientPhones: phones,
				clientEmails: emails,
			}),
	});
	return (
		<Card accessibilityLabel={formatMessage(messages.contactDetailsCardA11YLabel)}>
			<ActionItem
				title={formatMessage(messages.contactDetailsCardTitle)}
				actionIcon={hasItems ? "longArrowRight" : "plus2"}
				actionIconAlignment="flex-start"
				onPress={editPermissions ? openEditor : undefined}
			/>
			{hasItems ? (
				<View style={styles.items}>
					{primaryFirst(phones).map((phone) => (
						<PhoneItem key={phone.id} phone={phone} isOnly={phones.length === 1} />
					))}
					{primaryFirst(emails).map((email) => (
						<EmailItem key={email.id} email={email} isOnly={emails.length === 1} />
					))}
				</View>
			) : null}
		</Card>
	);
});

interface PhoneItemProps {
	phone: PhoneNumber;
	isOnly: boolean;
}

function PhoneItem({ phone, isOnly }: PhoneItemProps) {
	const { formatMessage } = useIntl();
	const sheetRef = useRef<BottomSheetHandle>(null);
	const number = phone.normalizedPhoneNumber || phone.friendly;
	return (
		<>
			<ClientContactItem
				label={
					isOnly
						? formatMessage(messages.singlePhoneLabel)
						: getLocalizedContactLabel(phone.description, formatMessage)
				}
				info={phone.friendly ?? ""}
				primaryLabel={
					phone.primary && !isOnly ? formatMessage(messages.primaryPhoneNumberA11yLabel) : undefined
				}
				onPress={() => sheetRef.current?.open()}
				onLongPress={() => {
					if (!number) return;
					copyTextToClipboard(number, {
						message: formatMessage(messages.copiedNumber),
						bottomTabsVisible: true,
					});
				}}
			/>
			<PhoneOptionsSheet phoneNumbers={[phone]} phoneOptionsRef={sheetRef} showSmsOption />
		</>
	);
}

function EmailItem({ email, isOnly }: { email: EmailAddress; isOnly: boolean }) {
	const { formatMessage } = useIntl();
	const sheetRef = useRef<BottomSheetHandle>(null);
	return (
		<>
			<ClientContactItem
				label={
					isOnly
						? formatMessage(messages.singleEmailLabel)
						: getLocalizedContactLabel(email.description, formatMessage)
				}
				info={email.address ?? ""}
				primaryLabel={
					email.primary && !isOnly ? formatMessage(messages.primaryEmailA11yLabel) : undefined
				}
				onPress={() => sheetRef.current?.open()}
				onLongPress={() => {
					if (!email.address) return;
					copyTextToClipboard(email.address, {
						message: formatMessage(messages.copiedEmail),
						bottomTabsVisible: true,
					});
				}}
			/>
			<EmailOptionsSheet emails={[email]} emailOptionsRef={sheetRef} />
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	items: {
		marginTop: -tokens["space-slim"] - tokens["space-smaller"],
		paddingBottom: tokens["space-base"] - tokens["space-smaller"],
	},
}));
