import { useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { useLatest } from "@/utils/useLatest";
import { useSendVerificationCodeMutation } from "../../hooks";
import { messages } from "./messages";

/**
 * Texts a code once, when the screen opens, and again on demand. Each code makes the one before it invalid, so no
 * second one may be sent while the user types the first.
 */
export function useCodeSending(onProblem: (text: string) => void) {
	const { formatMessage } = useIntl();
	const { sendVerificationCode, data, error, loading } = useSendVerificationCodeMutation();

	const hasSentFirstCodeRef = useRef(false);
	useEffect(() => {
		if (hasSentFirstCodeRef.current) return;
		hasSentFirstCodeRef.current = true;
		sendVerificationCode();
	}, [sendVerificationCode]);

	const refusals = data?.data?.userErrors ?? [];
	const isLimitReached = refusals.some(({ code }) => code?.includes("LIMIT"));
	const hasSendingFailed = Boolean(error) || (refusals.length > 0 && !isLimitReached);

	const latestOnProblemRef = useLatest(onProblem);
	useEffect(() => {
		if (isLimitReached)
			latestOnProblemRef.current(formatMessage(messages.resendLimitReachedMessage));
		else if (hasSendingFailed)
			latestOnProblemRef.current(formatMessage(messages.defaultErrorMessage));
	}, [isLimitReached, hasSendingFailed, formatMessage]);

	return { sendCode: sendVerificationCode, isSending: loading, hasSendingFailed };
}
