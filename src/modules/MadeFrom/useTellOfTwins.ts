import { useIntl } from "react-intl";
import { alerts } from "@/platform/alerts";
import { pause } from "@/utils/pause";
import { times } from "@/utils/sentOnce";
import type { Made } from "./findMade";
import { messages } from "./messages";

/** How something was made that others may have made as well. */
export interface Outcome {
	/** The ids of what there was before. */
	known: readonly string[];
	/** It had no answer: what was sent may still arrive. */
	isLate: boolean;
}

/**
 * Two people who press within the same second both find nothing before they save. So each looks once more after it,
 * and whoever finds two reads both numbers. The result never rejects.
 */
export function useTellOfTwins(look: () => Promise<readonly Made[]>) {
	const { formatMessage, formatList } = useIntl();
	return async (own: string, { known, isLate }: Outcome): Promise<void> => {
		for (const wait of isLate ? [0, times.arrival] : [0]) {
			await pause(wait);
			const found = await look().catch(() => []);
			const made = found.filter(({ id }) => id === own || !known.includes(id));
			if (!made.some(({ id }) => id !== own)) continue;
			const names = made.map(({ type, number }) => formatMessage(messages[type], { number }));
			return alerts.alert(
				formatMessage(messages.twiceTitle),
				formatMessage(messages.twiceDescription, { made: formatList(names) }),
			);
		}
	};
}
