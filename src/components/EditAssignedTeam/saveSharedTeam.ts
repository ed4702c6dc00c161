import { fetchNewest } from "@/graphql/submit";
import { idsOf, mergeTeamChanges } from "@/utils/mergeListChanges";
import { pause } from "@/utils/pause";
import { mergeOverwrittenChanges } from "./mergeOverwrittenChanges";

/** Longer than the time between fetching the newest team and saving a new one. */
const CONCURRENT_SAVE_MS = 2000;

/** A saved record. Other users change its team too, and the team is always sent as a whole. */
export interface TeamRecord {
	id: string;
	/** Fetches the current team. */
	fetchTeam: () => Promise<readonly { id: string }[] | null | undefined>;
}

/** The latest save for each record: an earlier one must not restore what the user has changed since. */
const latestSaves = new Map<string, object>();

interface TeamChange {
	record: TeamRecord;
	previousIds: readonly string[];
	selectedIds: readonly string[];
	sendTeam: (userIds: readonly string[]) => Promise<unknown>;
}

/** Saves a team with the changes that other users have made since the form was opened, or make at the same moment. */
export async function saveSharedTeam({ record, previousIds, selectedIds, sendTeam }: TeamChange) {
	const save = {};
	latestSaves.set(record.id, save);
	const fetchTeamIds = async () => idsOf(await fetchNewest(record.fetchTeam));

	const newestIds = await fetchTeamIds();
	const mergedIds = mergeTeamChanges(newestIds, previousIds, selectedIds);
	const result = await sendTeam(mergedIds);

	const restoreOverwrittenChanges = async () => {
		await pause(CONCURRENT_SAVE_MS);
		const currentIds = await fetchTeamIds();
		const restoredIds = mergeOverwrittenChanges(newestIds, mergedIds, currentIds);
		const isLatestSave = latestSaves.get(record.id) === save;
		if (restoredIds && isLatestSave) await sendTeam(restoredIds);
	};
	// The team itself is saved, so the form needn't wait for this.
	void restoreOverwrittenChanges().catch(() => undefined);
	return result;
}
