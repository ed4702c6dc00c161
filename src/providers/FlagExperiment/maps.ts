import { setUserTags as tagReports } from "@/utils/logging";

interface Flag {
	name: string;
	status: string;
}
interface Experiment {
	name: string;
	variation: string;
}

/** The service's response, which is also stored on the phone. */
export interface FlagData {
	flags?: { nodes?: Flag[] | null } | null;
	experiments?: { nodes?: Experiment[] | null } | null;
}

export const createFlagsMap = (flagData: FlagData | undefined): Map<string, string> =>
	new Map(flagData?.flags?.nodes?.map(({ name, status }) => [name, status]));

export const createExperimentsMap = (flagData: FlagData | undefined): Map<string, string> =>
	new Map(flagData?.experiments?.nodes?.map(({ name, variation }) => [name, variation]));

/** Adds the user's flags to log and crash reports. */
export function setUserTags(flags: readonly Flag[] | null | undefined): void {
	if (!flags) return;
	tagReports(Object.fromEntries(flags.map(({ name, status }) => [name, { treatment: status }])));
}
