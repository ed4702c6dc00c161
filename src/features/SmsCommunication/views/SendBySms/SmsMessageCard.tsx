import { useRef } from "react";
import { useFormContext } from "react-hook-form";
import { useIntl } from "react-intl";
import { MagicField } from "@/components/TextRewrite";
import { useAuthorize } from "@/providers/Authorization";
import { Card, Content, InputText } from "@/tessaline";
import { usePciRule } from "@/utils/pciCompliance";
import { messages } from "./messages";

const MAX_MESSAGE_LENGTH = 1600;

interface SmsMessageCardProps {
	/** Called when the field is left with another text. */
	onTextChanged: () => void;
}

/** The text to send. */
export function SmsMessageCard({ onTextChanged }: SmsMessageCardProps) {
	const { formatMessage } = useIntl();
	const { can } = useAuthorize();
	const hasFixedText = can("viewMobilePOSPilot");
	// The text can't contain a payment card's number.
	const pciRule = usePciRule();
	// Reads the field without binding it again, which would drop its rules.
	const { getValues } = useFormContext();
	const textAtFocusRef = useRef<string>(undefined);
	return (
		<Card>
			<Content>
				<MagicField>
					<InputText
						name="message"
						placeholder={formatMessage(messages.messageContent)}
						multiline
						disabled={hasFixedText}
						onFocus={() => {
							textAtFocusRef.current = getValues("message");
						}}
						onBlur={() => {
							if (getValues("message") !== textAtFocusRef.current) onTextChanged();
						}}
						validations={{
							...pciRule,
							required: formatMessage(messages.messageReqValidation),
							maxLength: {
								value: MAX_MESSAGE_LENGTH,
								message: formatMessage(messages.messageCharLimitValidation),
							},
						}}
						testID="sms-message-input"
					/>
				</MagicField>
			</Content>
		</Card>
	);
}
