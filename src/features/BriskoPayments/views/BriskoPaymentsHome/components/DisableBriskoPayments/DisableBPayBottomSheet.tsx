import { type RefObject, useState } from "react";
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
	Text,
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
	const [hasFailed, setHasFailed] = useState(false);
	const { handleBriskoPaymentsEnabledStatusUpdate } = useBriskoPaymentsEnabledStatusUpdate();
	const change = usePaymentsAccountChange(setHasFailed);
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
	return (
		<ContentOverlay
			ref={overlayRef}
			title={formatMessage(messages.disableBriskoPaymentsTitle)}
			adjustToContentHeight
			keyboardShouldPersistTaps
			showDismiss
		>
			<Content childSpacing="small">
				{hasFailed ? <Banner type="error" text={formatMessage(messages.disableFailed)} /> : null}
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
					onPress={() => void disable()}
				/>
			</Content>
		</ContentOverlay>
	);
}
