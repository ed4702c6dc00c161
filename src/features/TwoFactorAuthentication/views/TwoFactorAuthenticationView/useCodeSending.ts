import { useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { useLatest } from "@/utils/useLatest";
import { useSendVerificationCodeMutation } from "../../hooks";
import { messages } from "./messages";

/**
 * Texts a code once, when the screen opens, and again on demand. Each code makes the one before it invalid, so no
 * second one may be sent while the user types the first.
 */
export function useCodeSending(showProblem: (text: string) => void) {
	const { formatMessage } = useIntl();
	const { sendVerificationCode, data, error, loading } = useSendVerificationCodeMutation();

	const hasBegun = useRef(false);
	useEffect(() => {
		if (hasBegun.current) return;
		hasBegun.current = true;
		sendVerificationCode();
	}, [sendVerificationCode]);

	const refusals = data?.data?.userErrors ?? [];
	const isLimitReached = refusals.some(({ code }) => code?.includes("LIMIT"));
	const hasFailed = Boolean(error) || (refusals.length > 0 && !isLimitReached);

	const latest = useLatest(showProblem);
	useEffect(() => {
		if (isLimitReached) latest.current(formatMessage(messages.resendLimitReachedMessage));
		else if (hasFailed) latest.current(formatMessage(messages.defaultErrorMessage));
	}, [isLimitReached, hasFailed, formatMessage]);

	return { sendCode: sendVerificationCode, isSending: loading, hasFailed };
}
