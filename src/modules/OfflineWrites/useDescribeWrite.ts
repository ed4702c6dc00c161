import { useIntl } from "react-intl";
import { TimesheetErrors } from "@/graphql/enums";
import {
	START_VISIT_OBJECT_TYPE,
	STOP_VISIT_OBJECT_TYPE,
	type StoredWrite,
	VISIT_COMPLETE_OBJECT_TYPE,
	VISIT_UNCOMPLETE_OBJECT_TYPE,
	type WriteDoubt,
} from "@/graphql/offline";
import { useFormattedDate, useFormattedTime } from "@/hooks/useAccountFormats";
import { messages } from "./messages";
import { isOutOfReach } from "./readRefusedWrites";

/** A word for people, not a code such as "TIMER_STARTS_BEFORE_LAST_ENTRY_ENDS". */
const isReadable = (message: string) => !/^[A-Z_]+$/.test(message);

/** Says what a write was and when it was made, "Start Timer, Ann Lee, 8:02 AM", and why it was refused. */
export function useDescribeWrite() {
	const { formatMessage, locale } = useIntl();
	const formatTime = useFormattedTime();
	const formatDate = useFormattedDate();

	const describe = ({ context, until }: StoredWrite): string => {
		const date = new Date(context.tempObjectCreatedAt);
		const dayOf = (instant: Date) => formatDate(instant, "shorthand", locale);
		const day = dayOf(date) === dayOf(new Date()) ? "" : `${dayOf(date)}, `;
		const whose = "visit" in context && context.visit?.client?.name;
		return formatMessage(messages.whatAndWhen, {
			what: formatMessage(messages[context.objectType]) + (whose ? `, ${whose}` : ""),
			when: day + formatTime(date) + (until ? ` – ${formatTime(new Date(until))}` : ""),
		});
	};

	const isOverlapping = ({ refusal }: StoredWrite) =>
		refusal?.messages.includes(TimesheetErrors.TIMER_STARTS_BEFORE_LAST_ENTRY_ENDS);

	/** What only its writer can decide, and his two answers. */
	const questionOf = (write: StoredWrite, doubt: WriteDoubt) => {
		const what = write.context.objectType;
		const { message: text } = (write.operation.variables.input ?? {}) as { message?: string };
		const isVisit = what === VISIT_COMPLETE_OBJECT_TYPE || what === VISIT_UNCOMPLETE_OBJECT_TYPE;
		const explanation = {
			isBilled: messages.billedSince,
			isOther: messages.begunSince,
			isGone: isVisit ? messages.reopenedSince : messages.removedSince,
		}[doubt];
		return {
			title: formatMessage(doubt === "isBilled" ? messages.reopenTitle : messages.sendAgainTitle),
			message: [describe(write), formatMessage(explanation), text && `“${text}”`]
				.filter(Boolean)
				.join("\n"),
			yes: formatMessage(isVisit ? messages[what] : messages.sendAgain),
			no: formatMessage(messages.leaveIt),
		};
	};

	/** A visit's timer has a title of its own, where it is told alone. */
	const titleOf = (write: StoredWrite): string | undefined => {
		const { objectType } = write.context;
		if (objectType === STOP_VISIT_OBJECT_TYPE) return formatMessage(messages.errorStoppingTitle);
		if (objectType !== START_VISIT_OBJECT_TYPE) return;
		return formatMessage(
			isOverlapping(write) ? messages.errorOverlappingTimerTitle : messages.errorStartingTitle,
		);
	};

	const reasonOf = (write: StoredWrite): string => {
		const { refusal, operation } = write;
		const told = refusal?.messages ?? [];
		const reason = isOutOfReach(write)
			? formatMessage(messages.recordGone)
			: isOverlapping(write)
				? formatMessage(write.until ? messages.hoursMissing : messages.overlappingTimer)
				: told.filter(isReadable).join("\n") || formatMessage(messages.unknownReason);
		// What somebody wrote is his work: he must be able to copy it.
		const { message } = (operation.variables.input ?? {}) as { message?: string };
		return message ? `${reason}\n“${message}”` : reason;
	};

	return { describe, reasonOf, titleOf, questionOf };
}
