import { useMemo } from "react";
import { useIntl } from "react-intl";
import { commonMessages } from "@/intl";
import { recordErrorLog, recordLog, recordMessage } from "@/utils/logging";
import { ACCEPTABLE_PAYMENT_INTENT_ERRORS } from "../charging/acceptableErrors";
import { messages } from "../charging/messages";

type Details = Record<string, unknown>;
type Log = (message: string, extra?: Details) => void;

interface LoggingOptions {
	/** Which part of the app the entries come from. */
	scope: string;
	/** Added to every entry. Pass the same object each time. */
	scopeContext?: Details;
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
		const scoped =
			(log: Log): Log =>
			(message, extra) =>
				log(message, { __scope: scope, ...scopeContext, ...extra });
		const isExpected = (message: string) =>
			ACCEPTABLE_PAYMENT_INTENT_ERRORS.includes(message) ||
			message === formatMessage(commonMessages.defaultError) ||
			message === formatMessage(messages.paymentFailedToConfirmText);
		const logError = scoped(recordErrorLog);
		return {
			recordErrorLog: (message, extra) => {
				if (!filterExpectedErrors || !isExpected(message)) logError(message, extra);
			},
			recordLog: scoped(recordLog),
			recordMessage: scoped(recordMessage),
		};
	}, [scope, scopeContext, filterExpectedErrors, formatMessage]);
}
