import { FLAGS, useFlags } from "@/providers/FlagExperiment";

/** Whether a business is told of card payments with its first quote or invoice. */
export const useMobileBPayDiscoverCardSplit = () => ({
	inMobileBPayDiscoverCardSplit: useFlags().flagEnabled(FLAGS.MobileBPayDiscoverCard),
});
