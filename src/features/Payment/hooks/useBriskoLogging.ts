import { useMemo } from "react";
import { useIntl } from "react-intl";
import { commonMessages } from "@/intl";
import { recordErrorLog, recordLog, recordMessage } from "@/utils/logging";
import { ACCEPTABLE_PAYMENT_INTENT_ERRORS } from "../charging/acceptableErrors";
import { messages } from "../charging/messages";

export type LogDetails = Record<string, unknown>;
type Log = (message: string, details?: LogDetails) => void;

interface LoggingOptions {
	/** Which part of the app the entries come from. */
	scope: string;
	/** Added to every entry. Pass the same object each time. */
	scopeContext?: LogDetails;
	/** Leaves out expected errors, such as a declined card. */
	filterExpectedErrors?: boolean;
}

export interface BriskoLogger {
	recordErrorLog: Log;
	recordLog: Log;
	recordMessage: Log;
}

/** The log for everything about payments. */
export function useBriskoLogging({
	scope,
	scopeContext,
	filterExpectedErrors = false,
}: LoggingOptions): BriskoLogger {
	const { formatMessage } = useIntl();
	return useMemo(() => {
		const addScope = (details?: LogDetails) => ({ __scope: scope, ...scopeContext, ...details });
		const isExpected = (message: string) =>
			ACCEPTABLE_PAYMENT_INTENT_ERRORS.includes(message) ||
			message === formatMessage(commonMessages.defaultError) ||
			message === formatMessage(messages.paymentFailedToConfirmText);
		return {
			recordErrorLog(message, details) {
				if (filterExpectedErrors && isExpected(message)) return;
				recordErrorLog(message, addScope(details));
			},
			recordLog: (message, details) => recordLog(message, addScope(details)),
			recordMessage: (message, details) => recordMessage(message, addScope(details)),
		};
	}, [scope, scopeContext, filterExpectedErrors, formatMessage]);
}
