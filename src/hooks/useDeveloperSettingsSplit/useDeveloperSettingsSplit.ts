import { FLAGS, useFlags } from "@/providers/FlagExperiment";

export const useDeveloperSettingsSplit = (): boolean =>
	useFlags().flagEnabled(FLAGS.MobileDeveloperSettings);
