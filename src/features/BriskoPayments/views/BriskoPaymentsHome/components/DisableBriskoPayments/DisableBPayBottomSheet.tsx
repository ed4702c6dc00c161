import { type RefObject, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { RadioButtonGroup } from "@/components/CustomForm";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import {
	Banner,
	Button,
	Content,
	ContentOverlay,
	type ContentOverlayHandle,
	ErrorMessageWrapper,
	InputText,
	showToast,
	Text,
	useAfterTyping,
} from "@/tessaline";
import { recordEvent } from "@/utils/analytics";
import { useBriskoPaymentsEnabledStatusUpdate } from "../../../../hooks/useBriskoPaymentsEnabledStatusUpdate";
import { usePaymentsAccountChange } from "../../../../hooks/usePaymentsAccountChange";
import { eventDisabledBriskoPayments } from "../../../../setUpEvents";
import { messages } from "./messages";

const reasons = ["fees", "payouts", "otherProvider", "clients", "other"] as const;
type Reason = (typeof reasons)[number];

/** Asks why, and switches payments off for the whole business. */
export function DisableBPayBottomSheet({
	overlayRef,
}: {
	overlayRef: RefObject<ContentOverlayHandle | null>;
}) {
	const { formatMessage } = useIntl();
	const [reason, setReason] = useState<Reason>();
	const [details, setDetails] = useState("");
	const [isReasonMissing, setIsReasonMissing] = useState(false);
	const [failure, setFailure] = useState<string>();
	const isOpen = useRef(false);
	const { handleBriskoPaymentsEnabledStatusUpdate } = useBriskoPaymentsEnabledStatusUpdate();
	const change = usePaymentsAccountChange((hasFailed, unclear) => {
		const message = hasFailed ? (unclear ?? formatMessage(messages.disableFailed)) : undefined;
		setFailure(message);
		if (message && !isOpen.current) showToast({ message, bottomTabsVisible: true });
	});
	const [disable, isDisabling] = useOneAtATime(async () => {
		setIsReasonMissing(!reason);
		if (!reason) return;
		await change(async () => {
			await handleBriskoPaymentsEnabledStatusUpdate(false);
			recordEvent(eventDisabledBriskoPayments(reason, reason === "other" ? details.trim() : ""));
			overlayRef.current?.close();
			setReason(undefined);
			setDetails("");
		});
	});
	const press = useAfterTyping(() => void disable());
	return (
		<ContentOverlay
			ref={overlayRef}
			title={formatMessage(messages.disableBriskoPaymentsTitle)}
			adjustToContentHeight
			keyboardShouldPersistTaps
			showDismiss
			onOpen={() => {
				isOpen.current = true;
			}}
			onClose={() => {
				isOpen.current = false;
			}}
		>
			<Content childSpacing="small">
				{failure ? <Banner type="error" text={failure} /> : null}
				<Text>{formatMessage(messages.reasonQuestion)}</Text>
				<ErrorMessageWrapper
					message={isReasonMissing && !reason ? formatMessage(messages.reasonMissing) : undefined}
				>
					<RadioButtonGroup
						options={reasons.map((value) => ({ value, label: formatMessage(messages[value]) }))}
						value={reason}
						onChange={setReason}
						size="small"
					/>
				</ErrorMessageWrapper>
				{reason === "other" ? (
					<InputText
						placeholder={formatMessage(messages.details)}
						value={details}
						onChangeText={(text?: string) => setDetails(text ?? "")}
						multiline
					/>
				) : null}
				<Button
					label={formatMessage(messages.disableButtonLabel)}
					variation="destructive"
					loading={isDisabling}
					onPress={press}
				/>
			</Content>
		</ContentOverlay>
	);
}
