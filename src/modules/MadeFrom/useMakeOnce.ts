import { useRef } from "react";
import { useIntl } from "react-intl";
import { type Attempts, type Saving, useSaveOnce } from "@/hooks/useSaveOnce";
import { alerts } from "@/platform/alerts";
import { pause } from "@/utils/pause";
import { times } from "@/utils/sentOnce";
import type { Made } from "./findMade";
import { messages } from "./messages";

interface Making<Input, Result> extends Saving<Input, Result> {
	/** Asks about what others have made, and answers the ids of all that there is. */
	prepare: (input: Input) => Promise<readonly string[]>;
	/** What there is by now. */
	findAll: () => Promise<readonly Made[]>;
}

/**
 * Saves once, as `useSaveOnce` does, what others may make of the same work. Two people who press within the same
 * second both find nothing before they save. So each looks once more after it, and whoever finds two reads both
 * numbers. `known` are the ids of what there was when the person began.
 */
export function useMakeOnce<Input, Result extends { id: string }>(
	{ findAll, prepare, save, ...saving }: Making<Input, Result>,
	attempts: Attempts,
) {
	const { formatMessage, formatList } = useIntl();
	/** The ids of what there was before the last attempt. */
	const before = useRef<readonly string[]>([]);
	const isAnswered = useRef(false);
	const saveOnce = useSaveOnce<Input, Result>(
		{
			...saving,
			async prepare(input) {
				before.current = await prepare(input);
			},
			async save(input) {
				const made = await save(input);
				isAnswered.current = true;
				return made;
			},
		},
		attempts,
	);

	async function tellOfTwins(own: string, known: readonly string[]): Promise<void> {
		// What was sent without an answer may still arrive.
		for (const wait of isAnswered.current ? [0] : [0, times.arrival]) {
			await pause(wait);
			const found = await findAll().catch(() => []);
			const made = found.filter(({ id }) => id === own || !known.includes(id));
			if (!made.some(({ id }) => id !== own)) continue;
			const names = made.map(({ type, number }) => formatMessage(messages[type], { number }));
			return alerts.alert(
				formatMessage(messages.twiceTitle),
				formatMessage(messages.twiceDescription, { made: formatList(names) }),
			);
		}
	}

	return async (input: Input, known: readonly string[]): Promise<Result> => {
		isAnswered.current = false;
		const made = await saveOnce(input);
		void tellOfTwins(made.id, [...known, ...before.current]);
		return made;
	};
}
