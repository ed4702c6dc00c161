import { type RefObject, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { RadioButtonGroup } from "@/components/CustomForm";
import { getErrorMessage } from "@/components/LoadAndError";
import { saveOutcomeOf } from "@/graphql/submit";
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
	const [errorMessage, setErrorMessage] = useState<string>();
	const isSheetOpenRef = useRef(false);
	const { handleBriskoPaymentsEnabledStatusUpdate } = useBriskoPaymentsEnabledStatusUpdate();
	const runAccountChange = usePaymentsAccountChange((error) => {
		if (!error) {
			setErrorMessage(undefined);
			return;
		}
		const isUnconfirmed = saveOutcomeOf(error) === "unconfirmed";
		const unconfirmedMessage = isUnconfirmed ? getErrorMessage(error, formatMessage) : undefined;
		const message = unconfirmedMessage ?? formatMessage(messages.disableFailed);
		setErrorMessage(message);
		if (!isSheetOpenRef.current) showToast({ message, bottomTabsVisible: true });
	});
	const [disablePayments, isDisabling] = useOneAtATime(async () => {
		setIsReasonMissing(!reason);
		if (!reason) return;
		await runAccountChange(async () => {
			await handleBriskoPaymentsEnabledStatusUpdate(false);
			recordEvent(eventDisabledBriskoPayments(reason, reason === "other" ? details.trim() : ""));
			overlayRef.current?.close();
			setReason(undefined);
			setDetails("");
		});
	});
	const disableAfterTyping = useAfterTyping(() => void disablePayments());
	return (
		<ContentOverlay
			ref={overlayRef}
			title={formatMessage(messages.disableBriskoPaymentsTitle)}
			adjustToContentHeight
			keyboardShouldPersistTaps
			showDismiss
			onOpen={() => {
				isSheetOpenRef.current = true;
			}}
			onClose={() => {
				isSheetOpenRef.current = false;
			}}
		>
			<Content childSpacing="small">
				{errorMessage ? <Banner type="error" text={errorMessage} /> : null}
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
					onPress={disableAfterTyping}
				/>
			</Content>
		</ContentOverlay>
	);
}
