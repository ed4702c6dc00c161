import { useIntl } from "react-intl";
import { isFromThisPhone } from "@/hooks/useSaveOnce";
import { alerts } from "@/platform/alerts";
import { pause } from "@/utils/pause";
import { requestTimings } from "@/utils/unconfirmedRequests";
import { messages } from "./messages";
import type { MadeRecord } from "./sourceState";

interface DuplicateCheck {
	/** The record that was made. */
	ownId: string;
	/** The ids of the records that the user knows of. */
	knownIds: readonly string[];
	findMadeRecords: () => Promise<readonly MadeRecord[]>;
	/** If false, the request got no answer and may still arrive, so a second check follows. */
	isAnswered?: boolean;
}

/**
 * When two users save within the same second, the check before the save finds nothing for either of them. This check
 * runs after the save, and tells the user the numbers of both records.
 */
export function useDuplicateCheck(): (check: DuplicateCheck) => Promise<void> {
	const { formatMessage, formatList } = useIntl();

	/** Returns whether there are duplicates. */
	async function alertAboutDuplicates({
		ownId,
		knownIds,
		findMadeRecords,
	}: DuplicateCheck): Promise<boolean> {
		const madeRecords = await findMadeRecords().catch(() => []);
		const duplicates = madeRecords.filter(
			({ id }) => !knownIds.includes(id) && !isFromThisPhone(id),
		);
		if (!duplicates.length) return false;
		const listedRecords = madeRecords.filter(
			(madeRecord) => madeRecord.id === ownId || duplicates.includes(madeRecord),
		);
		const recordNames = listedRecords.map(({ type, number }) =>
			formatMessage(messages[type], { number }),
		);
		alerts.alert(
			formatMessage(messages.twiceTitle),
			formatMessage(messages.twiceDescription, { made: formatList(recordNames) }),
		);
		return true;
	}

	return async (check) => {
		const { isAnswered = true } = check;
		const hasDuplicates = await alertAboutDuplicates(check);
		if (hasDuplicates || isAnswered) return;
		await pause(requestTimings.maxArrivalMs);
		await alertAboutDuplicates(check);
	};
}
