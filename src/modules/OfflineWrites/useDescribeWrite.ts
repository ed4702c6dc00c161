import { isToday } from "date-fns";
import { useIntl } from "react-intl";
import { TimesheetErrors } from "@/graphql/enums";
import type { StoredWrite } from "@/graphql/offline";
import { useFormattedDate, useFormattedTime } from "@/hooks/useAccountFormats";
import { messages } from "./messages";

/** A word for people, not a code such as "TIMER_STARTS_BEFORE_LAST_ENTRY_ENDS". */
const isReadable = (message: string) => !/^[A-Z_]+$/.test(message);

/** Says what a write was and when it was made, "Clock In, 8:02 AM", and why it was refused. */
export function useDescribeWrite() {
	const { formatMessage, locale } = useIntl();
	const formatTime = useFormattedTime();
	const formatDate = useFormattedDate();

	const describe = ({ context }: StoredWrite): string => {
		const date = new Date(context.tempObjectCreatedAt);
		const day = isToday(date) ? "" : `${formatDate(date, "shorthand", locale)}, `;
		return formatMessage(messages.whatAndWhen, {
			what: formatMessage(messages[context.objectType]),
			when: day + formatTime(date),
		});
	};

	const reasonOf = ({ refusal, operation }: StoredWrite): string => {
		const told = refusal?.messages ?? [];
		const reason = told.includes(TimesheetErrors.TIMER_STARTS_BEFORE_LAST_ENTRY_ENDS)
			? formatMessage(messages.overlappingTimer)
			: told.filter(isReadable).join("\n") || formatMessage(messages.unknownReason);
		// What somebody wrote is his work: he must be able to copy it.
		const { message } = (operation.variables.input ?? {}) as { message?: string };
		return message ? `${reason}\n“${message}”` : reason;
	};

	return { describe, reasonOf };
}
