import { useRef } from "react";
import { useIntl } from "react-intl";
import {
	type Attempts,
	type Entry,
	type FormAttempts,
	isMadeHere,
	type Saving,
	useCreateOnce,
	useSaveOnce,
} from "@/hooks/useSaveOnce";
import { alerts } from "@/platform/alerts";
import { idsOf } from "@/utils/changeList";
import { pause } from "@/utils/pause";
import { times } from "@/utils/sentOnce";
import type { Found, Made } from "./findMade";
import { messages } from "./messages";

interface Twins {
	/** The record that was made. */
	own: string;
	/** The ids of the records that the user knows of. */
	known: readonly string[];
	/** Fetches the records that exist by now. */
	findAll: () => Promise<readonly Made[]>;
	/** If false, the request got no answer and may still arrive, so a second check follows. */
	isAnswered?: boolean;
}

/**
 * When two users save within the same second, the check before the save finds nothing for either of them. This check
 * runs after the save, and tells the user the numbers of both records.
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

type Making<Input, Result> = Saving<Input, Result> & {
	/** Asks the user about records that others have made, and returns all that exist. */
	ask: (input: Input) => Promise<Found>;
	findAll: Twins["findAll"];
};

/** Tells the user after a save if somebody else has made a record from the same source at the same moment. */
function useNoticingTwins<Input, Result extends { id: string }>({
	ask,
	findAll,
	...saving
}: Making<Input, Result>) {
	const tellOfTwins = useTellOfTwins();
	/** The ids of the records that existed before the last attempt. */
	const before = useRef<readonly string[]>([]);
	const isAnswered = useRef(false);
	const watched = {
		...saving,
		async prepare(input: Input) {
			before.current = idsOf((await ask(input)).made);
		},
		async save(input: Input) {
			const made = await saving.save(input);
			isAnswered.current = true;
			return made;
		},
	} as Saving<Input, Result>;
	const thenTellOfTwins =
		(saveOnce: (input: Input) => Promise<Result>) =>
		async (input: Input, known: readonly string[]): Promise<Result> => {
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
	return { watched, thenTellOfTwins };
}

/** `useSaveOnce` for records that other users may make from the same source. `known` are the ids on the screen. */
export function useMakeOnce<Input, Result extends { id: string }>(
	making: Making<Input, Result>,
	attempts: Attempts,
) {
	const { watched, thenTellOfTwins } = useNoticingTwins(making);
	return thenTellOfTwins(useSaveOnce(watched, attempts));
}

/** `useCreateOnce` for such records. */
export function useMakeInFormOnce<Input, Result extends { id: string }>(
	making: Making<Input, Result>,
	attempts: FormAttempts,
	entry: Entry<Input, Result>,
) {
	const { watched, thenTellOfTwins } = useNoticingTwins(making);
	const { saveOnce, isCheckingDraft } = useCreateOnce(watched, attempts, entry);
	return { makeOnce: thenTellOfTwins(saveOnce), isCheckingDraft };
}
