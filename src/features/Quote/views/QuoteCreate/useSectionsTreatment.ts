import { FLAGS, useFlags } from "@/providers/FlagExperiment";

/**
 * How far the sections of a quote are released: with "on" only the introduction, with "wip" all of them. Others aren't
 * sent either.
 */
export function useSectionsTreatment(): string | undefined {
	const { flagStatus } = useFlags();
	return flagStatus(FLAGS.AdvancedQuoteCustomization);
}
