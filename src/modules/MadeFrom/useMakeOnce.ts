import { useRef } from "react";
import { useIntl } from "react-intl";
import { type Attempts, isMadeHere, type Saving, useSaveOnce } from "@/hooks/useSaveOnce";
import { alerts } from "@/platform/alerts";
import { idsOf } from "@/utils/changeList";
import { pause } from "@/utils/pause";
import { times } from "@/utils/sentOnce";
import type { Found, Made } from "./findMade";
import { messages } from "./messages";

interface Twins {
	/** The record that was made. */
	own: string;
	/** The ids of what the person knows of. */
	known: readonly string[];
	/** What there is by now. */
	findAll: () => Promise<readonly Made[]>;
	/** What was sent without an answer may still arrive. */
	isAnswered?: boolean;
}

/**
 * Two people who press within the same second both find nothing before they save. So each looks once more after it,
 * and the one who finds two reads both numbers.
 */
export function useTellOfTwins(): (twins: Twins) => Promise<void> {
	const { formatMessage, formatList } = useIntl();
	return async ({ own, known, findAll, isAnswered = true }) => {
		for (const wait of isAnswered ? [0] : [0, times.arrival]) {
			await pause(wait);
			const found = await findAll().catch(() => []);
			const others = found.filter(({ id }) => !known.includes(id) && !isMadeHere(id));
			if (!others.length) continue;
			const names = found
				.filter((one) => one.id === own || others.includes(one))
				.map(({ type, number }) => formatMessage(messages[type], { number }));
			return alerts.alert(
				formatMessage(messages.twiceTitle),
				formatMessage(messages.twiceDescription, { made: formatList(names) }),
			);
		}
	};
}

interface Making<Input, Result> extends Saving<Input, Result> {
	/** Asks about what others have made, and answers what there is. */
	prepare: (input: Input) => Promise<Found>;
	findAll: Twins["findAll"];
}

/** Saves once, as `useSaveOnce` does, what others may make of the same work. `known` are the ids on the screen. */
export function useMakeOnce<Input, Result extends { id: string }>(
	{ findAll, prepare, save, ...saving }: Making<Input, Result>,
	attempts: Attempts,
) {
	const tellOfTwins = useTellOfTwins();
	/** The ids of what there was before the last attempt. */
	const before = useRef<readonly string[]>([]);
	const isAnswered = useRef(false);
	const saveOnce = useSaveOnce<Input, Result>(
		{
			...saving,
			async prepare(input) {
				before.current = idsOf((await prepare(input)).made);
			},
			async save(input) {
				const made = await save(input);
				isAnswered.current = true;
				return made;
			},
		},
		attempts,
	);
	return async (input: Input, known: readonly string[]): Promise<Result> => {
		isAnswered.current = false;
		const made = await saveOnce(input);
		void tellOfTwins({
			own: made.id,
			known: [...known, ...before.current],
			findAll,
			isAnswered: isAnswered.current,
		});
		return made;
	};
}
